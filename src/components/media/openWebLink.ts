import {Linking} from 'react-native';

const allowedSchemes = /^(https?|mailto|tel):/i;

/** Opens a link of a text that comes from outside; any other scheme could run code or start another app. */
export function openWebLink(href: string): void {
  if (!allowedSchemes.test(href)) return;
  Linking.openURL(href).catch(() => {
    // Without an app for it the link does nothing.
  });
}
