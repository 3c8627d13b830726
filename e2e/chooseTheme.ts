import type {BrowserContext} from '@playwright/test';

/** Opens the app as for a worker who has chosen the appearance in the settings. */
export async function chooseTheme(context: BrowserContext, theme: 'light' | 'dark'): Promise<void> {
  const record = JSON.stringify({userPreferredAppearance: JSON.stringify(theme)});
  await context.addInitScript(value => localStorage.setItem('persist:appTheme', value), record);
}
