// Runs in a page before the app starts and mirrors its layout, as on a phone whose language is Arabic. On such a phone,
// "left" in a style means the side where a line starts, and text without an alignment starts on that side as well.
const sides = {left: 'inline-start', right: 'inline-end'};
const corners = {
  'top-left': 'start-start',
  'top-right': 'start-end',
  'bottom-left': 'end-start',
  'bottom-right': 'end-end',
};
const toLogical = property =>
  property
    .replace(/^(left|right)$/, side => `inset-${sides[side]}`)
    .replace(/^(margin|padding|border)-(left|right)/, (_, name, side) => `${name}-${sides[side]}`)
    .replace(/^border-(top|bottom)-(left|right)-radius$/, (_, y, x) => `border-${corners[`${y}-${x}`]}-radius`);
const toAlignment = value => (value === 'right' ? 'left' : value === 'center' ? value : '-webkit-match-parent');

const {insertRule} = CSSStyleSheet.prototype;
CSSStyleSheet.prototype.insertRule = function (rule, index) {
  const mirrored = rule.replace(/(?<=[{;]\s*)[a-z-]+(?=:)/g, toLogical).replace(/(?<=text-align:)[a-z]+/g, toAlignment);
  return insertRule.call(this, mirrored, index);
};

const style = Object.getOwnPropertyDescriptor(HTMLElement.prototype, 'style');
Object.defineProperty(HTMLElement.prototype, 'style', {
  ...style,
  get() {
    return new Proxy(style.get.call(this), {
      get(target, name) {
        const value = target[name];
        return typeof value === 'function' ? value.bind(target) : value;
      },
      set(target, name, value) {
        const property = name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`);
        const logical = toLogical(property);
        // Don't mirror `calc()` values. Only the side menu's library uses them, and it already handles both directions.
        if (logical === property || String(value).startsWith('calc(')) target[name] = value;
        else target.setProperty(logical, value);
        return true;
      },
    });
  },
});

document.addEventListener('readystatechange', () => {
  if (document.readyState !== 'interactive') return;
  document.documentElement.dir = 'rtl';
  // As on a phone, a text's characters determine the order of its words, but not its alignment.
  document.head.append(
    Object.assign(document.createElement('style'), {
      textContent:
        '[dir=auto] {direction: inherit; unicode-bidi: plaintext} button {text-align: start} input, textarea {text-align: -webkit-match-parent}',
    }),
  );
});
