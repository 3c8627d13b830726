import {expect, type Page} from '@playwright/test';

/** Overlaps up to this size are too small to matter. */
const TOLERATED_OVERLAP_PX = 4;

/**
 * Fails if the touch area of one control covers part of another. On a phone, `hitSlop` extends the touch area of a
 * control, and where two areas overlap, the control that was rendered later gets the press. Browsers ignore `hitSlop`,
 * so the overlap has to be calculated.
 */
export async function expectNoOverlappingTouchAreas(page: Page): Promise<void> {
  const stolen = await page.evaluate(tolerance => {
    type Area = Record<'left' | 'top' | 'right' | 'bottom', number>;
    interface Fiber {
      type: unknown;
      memoizedProps?: {hitSlop?: number | Partial<Area> | null};
      return: Fiber | null;
    }
    // `hitSlop` isn't in the DOM, so read it from React's internal tree.
    const getHitSlop = (control: Element): Partial<Area> => {
      const key = Object.keys(control).find(name => name.startsWith('__reactFiber$'));
      let fiber = key ? (control as unknown as Record<string, Fiber>)[key]!.return : null;
      for (; fiber && typeof fiber.type !== 'string'; fiber = fiber.return) {
        const slop = fiber.memoizedProps?.hitSlop;
        if (typeof slop === 'number') return {left: slop, top: slop, right: slop, bottom: slop};
        if (slop) return slop;
      }
      return {};
    };
    const overlap = (a: Area, b: Area): Area => ({
      left: Math.max(a.left, b.left),
      top: Math.max(a.top, b.top),
      right: Math.min(a.right, b.right),
      bottom: Math.min(a.bottom, b.bottom),
    });
    const getSize = ({left, top, right, bottom}: Area) => Math.min(right - left, bottom - top);
    /** Returns the control's touch area on a phone, clipped by the scroll views around it. */
    const getReach = (control: Element): Area => {
      const box = control.getBoundingClientRect();
      const {left = 0, top = 0, right = 0, bottom = 0} = getHitSlop(control);
      let reach = {left: box.left - left, top: box.top - top, right: box.right + right, bottom: box.bottom + bottom};
      for (let view = control.parentElement; view; view = view.parentElement) {
        if (getComputedStyle(view).overflow !== 'visible') reach = overlap(reach, view.getBoundingClientRect());
      }
      return reach;
    };
    const getName = (control: Element) => control.getAttribute('aria-label') || control.textContent || control.id;
    const controls = [...document.querySelectorAll('[role=button],[role=radio],[role=checkbox],[role=switch]')];
    return controls.flatMap((later, index) => {
      if (!later.checkVisibility() || later.closest('[inert],[aria-hidden=true]')) return [];
      const reach = getReach(later);
      return controls.slice(0, index).flatMap(earlier => {
        const box = earlier.getBoundingClientRect();
        const taken = overlap(reach, box);
        // If the controls also overlap visibly, the overlap is intentional.
        if (getSize(taken) <= tolerance || getSize(overlap(later.getBoundingClientRect(), box)) > 0) return [];
        const middle = document.elementFromPoint((taken.left + taken.right) / 2, (taken.top + taken.bottom) / 2);
        return earlier.contains(middle) ? [`"${getName(later)}" takes ${getSize(taken)} of "${getName(earlier)}"`] : [];
      });
    });
  }, TOLERATED_OVERLAP_PX);
  expect(stolen, 'presses that a phone gives to a neighbour').toEqual([]);
}
