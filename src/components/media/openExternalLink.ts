import {Linking} from 'react-native';

const allowedUrlSchemePattern = /^(https?|mailto|tel):/i;

/**
 * Opens a link in content from the backend. Only allows the schemes above, because others could run code or start
 * another app.
 */
export function openExternalLink(href: string): void {
  if (!allowedUrlSchemePattern.test(href)) return;
  Linking.openURL(href).catch(() => {
    // Ignore links that no installed app can open.
  });
}
