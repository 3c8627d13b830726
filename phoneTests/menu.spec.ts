import {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';

const {LoginScreen} = $tid.screens;
const {items} = $tid.components.MenuView;

/** All roles except CRON, which the backend uses for its scheduled jobs. */
const roles = Object.values(ChargerType).filter(role => role !== ChargerType.CRON);

for (const role of roles) {
  test(`${role} can log in and open every menu item`, async ({startPhone}) => {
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
