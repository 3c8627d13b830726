import type {Phone} from './Phone';

const {AppBar, AppBarButton} = $tid.components;
const menuButtonPattern = new RegExp(`^(${AppBar.actionButtonContainer}|${AppBarButton.actionButtonContainer})$`);
const {items} = $tid.components.MenuView;

/** Opens the menu and returns the test IDs of its items. */
export async function openMenu(phone: Phone): Promise<string[]> {
  await phone.press(menuButtonPattern);
  await phone.waitForView(items.logout);
  return phone.findAll(/^components\.MenuView\.items\./).map(({props}) => props.testID as string);
}

export async function openFeature(phone: Phone, entry: keyof typeof items): Promise<void> {
  await openMenu(phone);
  await phone.press(items[entry]);
  await phone.waitUntilHidden(items[entry]);
}
