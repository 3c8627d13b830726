import {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';

const {LoginScreen} = $tid.screens;
const {items} = $tid.components.MenuView;

/** Nobody logs in as the backend's own timer. */
const roles = Object.values(ChargerType).filter(role => role !== ChargerType.CRON);

for (const role of roles) {
  test(`${role} logs in and opens every entry of the menu`, async ({startPhone}) => {
    const phone = startPhone();
    await phone.type(LoginScreen.usernameInput, role);
    await phone.type(LoginScreen.passwordInput, 'Password1');
    await phone.press(LoginScreen.loginButton.enabled);
    const entries = await openMenu(phone);
    expect(entries).toContain(items.settings);
    for (const entry of entries.filter(each => each !== items.logout)) {
      await phone.press(entry);
      await phone.waitUntilHidden(entry);
      await openMenu(phone);
    }
    await phone.press(items.logout);
    await phone.waitForView(LoginScreen.usernameInput);
  });
}
