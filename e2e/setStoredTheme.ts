import type {BrowserContext} from '@playwright/test';

/** Stores a theme as if the worker had selected it in the settings. It takes effect on the next page load. */
export async function setStoredTheme(context: BrowserContext, theme: 'light' | 'dark' | 'system'): Promise<void> {
  await context.addInitScript(choice => {
    localStorage.setItem('persist:appTheme', JSON.stringify({userPreferredAppearance: JSON.stringify(choice)}));
    localStorage.setItem('uikit.theme', choice);
  }, theme);
}
