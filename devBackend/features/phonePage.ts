import {defaultCity} from '../cities';
import type {BackendFeature} from '../feature';

const jobsByUserName = {
  contractor: 'collects vehicles (001-255), deploys them again, and swaps batteries (001-131)',
  mechanic: 'also repairs vehicles (700-001)',
  warehouse_manager: 'also plans who is responsible for which area',
  electronic_technician: 'repairs batteries (9001)',
  city_official: 'inspects vehicles for the city (001-131)',
};

const {lat, lng} = defaultCity.center;

const createPage = (appUrl: string) => `<!doctype html>
<html lang="en">
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width">
  <title>Lumora for field staff</title>
  <style>
    :root { color-scheme: light dark; }
    body {
      display: flex; flex-wrap: wrap; justify-content: center; align-items: center; gap: 24px 72px; box-sizing: border-box;
      min-height: 100vh; margin: 0; padding: 14px; font: 16px/1.5 system-ui, sans-serif;
      color: light-dark(#1b1f1c, #e6ebe8); background: light-dark(#e6ebe8, #121513);
    }
    main { flex: 1 1 240px; max-width: 400px; }
    dt { font-weight: bold; }
    dd { margin: 0 0 12px; }
    iframe {
      box-sizing: border-box; width: 432px; max-width: 100%; height: min(912px, 100vh - 28px);
      border: 10px solid light-dark(#1b1f1c, #3d4540); border-radius: 40px;
    }
  </style>
  <main>
    <h1>Log in as…</h1>
    <dl>${Object.entries(jobsByUserName)
      .map(([name, job]) => `<dt>${name}</dt><dd>${job}</dd>`)
      .join('')}</dl>
    <p>The password is always <b>Password1</b>.</p>
    <p>
      You can type a code instead of scanning it. Try those in parentheses. The code of any other vehicle is the number
      on its card, in six digits: <b>002-042</b> for S2042.
    </p>
    <p>Drag a card up to see all of it. A battery swap finishes by itself after 30 seconds.</p>
  </main>
  <iframe
    src="${appUrl}" name="${lat},${lng}" title="Phone"
    allow="accelerometer; camera; clipboard-write; fullscreen; gyroscope; magnetometer; screen-wake-lock"
  ></iframe>
</html>`;

/**
 * Shows the app at phone size, in the middle of the sample city. For the app of `npm run dev`, add the port of its
 * bundler to the path, as in "/__phone/8081".
 */
export const phonePage: BackendFeature = {
  pages: {
    '/__phone/': port =>
      /^\d*$/.test(port)
        ? {type: 'text/html; charset=utf-8', content: createPage(port ? `http://localhost:${port}` : '/')}
        : undefined,
  },
};
