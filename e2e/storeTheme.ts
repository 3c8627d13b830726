import type {BrowserContext} from '@playwright/test';

/** Opens the app as for a worker who has chosen the appearance in the settings. */
export async function storeTheme(context: BrowserContext, theme: 'light' | 'dark' | 'system'): Promise<void> {
  await context.addInitScript(choice => {
    localStorage.setItem('persist:appTheme', JSON.stringify({userPreferredAppearance: JSON.stringify(choice)}));
    localStorage.setItem('uikit.theme', choice);
  }, theme);
}
