import {test} from './fixtures';
import {openFeature} from './openMenu';

test("the start of a period can be chosen in the phone's date and time dialogs", async ({startPhone}) => {
  const phone = startPhone({role: 'mechanic'});
  await openFeature(phone, 'statistics');
  await phone.press('Start date');
  const timestamp = new Date(new Date().getFullYear() - 1, 5, 5, 7, 30).getTime();
  await phone.answerDialog('date', {action: 'dateSetAction', timestamp, utcOffset: 0});
  await phone.answerDialog('time', {action: 'timeSetAction', timestamp, utcOffset: 0});
  await phone.waitForView(/Jun 5, 07:30$/);
});

test('the app restarts after the theme was changed', async ({startPhone}) => {
  const phone = startPhone({role: 'patrol'});
  await openFeature(phone, 'settings');
  await phone.press('Dark');
  await phone.press('Restart now');
  await phone.waitFor(() => phone.getCallArguments('expo.reloadAppAsync').length === 1, 'the restart');
});
