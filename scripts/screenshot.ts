import path from 'node:path';
import {parseArgs} from 'node:util';

import {openAppAs} from '../e2e/openAppAs';
import {setStoredTheme} from '../e2e/setStoredTheme';
import type {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';
import {withAppPage} from './withAppPage';

const {values} = parseArgs({
  options: {
    path: {type: 'string', default: '/'},
    out: {type: 'string', default: 'screenshot.png'},
    dark: {type: 'boolean', default: false},
    /** Mirrors the layout, as on a phone whose language is Arabic. */
    mirrored: {type: 'boolean', default: false},
    role: {type: 'string'},
    scenario: {type: 'string'},
    /** Test ID of an element to press before the screenshot is taken. Can be given several times. */
    press: {type: 'string', multiple: true, default: []},
    wait: {type: 'string', default: '500'},
  },
});

/** Takes a screenshot of the latest web build at phone size. Starts a separate development backend for it. */
void withAppPage({scenario: values.scenario}, async (page, backend) => {
  await setStoredTheme(page.context(), values.dark ? 'dark' : 'light');
  if (values.mirrored) await page.addInitScript({path: path.join(__dirname, 'mirrorLayout.js')});
  if (values.role) await openAppAs(page, backend, values.role as ChargerType, values.path);
  else await page.goto(values.path);
  await page.waitForLoadState('networkidle').catch(() => undefined);
  for (const id of values.press) await page.getByTestId(id).first().click();
  await page.waitForTimeout(Number(values.wait));
  await page.screenshot({path: values.out});
  console.log(values.out);
});
