import {act, render, screen} from '@testing-library/react-native';
import {useIntl} from 'react-intl';
import {Text} from 'react-native';

import {initializeTranslationsService} from './initializeTranslationsService';
import {translationsEnUS} from './translations/enUS/translationsEnUS';

type TranslationsResponse = {texts: unknown};
type MessageValues = Record<string, number | string>;

function createTestProvider() {
  const calls: {locale: string; respond: (response: TranslationsResponse) => void; fail: () => void}[] = [];
  const {RemoteIntlProvider, setLocale, translationsService} = initializeTranslationsService({
    fallbackLocale: 'en-US',
    fallbackTranslations: {
      'en-US': translationsEnUS,
      'de-DE': {
        appName: 'Lumora DE',
        global: {vehiclesAmount: '{amount, plural, one {# Fahrzeug} other {# Fahrzeuge}}'},
      },
      'ar-IQ': {views: {UndoPopup: {collected: 'تم جمع {vehicleId}'}}},
    },
    TextComponent: Text,
    apiClient: {
      translationsGetTexts: ({locale}) =>
        new Promise((resolve, reject) =>
          calls.push({locale, respond: resolve, fail: () => reject(new Error('offline'))}),
        ),
    },
    project: 'project',
    folderName: 'folder',
  });
  const Shown = ({id, values}: {id: string; values?: MessageValues}) => {
    const {formatMessage} = useIntl();
    return <Text testID="text">{formatMessage({id}, values)}</Text>;
  };
  const ui = (locale: string, id: string, values?: MessageValues) => (
    <RemoteIntlProvider locale={locale}>
      <Shown id={id} values={values} />
    </RemoteIntlProvider>
  );
  const format = (...args: Parameters<typeof ui>) => {
    const view = render(ui(...args));
    const text = screen.getByTestId('text').props.children;
    view.unmount();
    return text;
  };
  return {
    calls,
    setLocale,
    ui,
    format,
    startRemoteLoading: () => act(async () => translationsService.startRemoteLoading()),
  };
}

const getShownText = () => screen.getByTestId('text').props.children;

test.each([
  ['en-US', $tk.global.vehiclesAmount, {amount: 1}, '1 vehicle'],
  ['en-US', $tk.global.vehiclesAmount, {amount: 3}, '3 vehicles'],
  ['en-US', $tk.global.vehicleDetails.proximity.undefined, undefined, 'Lost signal'],
  ['en-US', $tk.views.UsedSpareParts.title, {count: 0}, 'Used spare parts '],
  ['en-US', $tk.views.RepairHistoryScreen.fixedIssuesText, {amount: 0}, 'issues fixed'],
  ['de-DE', $tk.global.vehiclesAmount, {amount: 3}, '3 Fahrzeuge'],
  ['de-DE', $tk.actions.cancel, undefined, 'Cancel'],
  // Without the two invisible characters, this would be displayed as "456-123".
  ['ar-IQ', $tk.views.UndoPopup.collected, {vehicleId: '123-456'}, 'تم جمع \u2068123-456\u2069'],
  ['it-IT', $tk.actions.cancel, undefined, 'Cancel'],
  ['en-US', 'Try <again> {tomorrow', {amount: 1}, 'Try <again> {tomorrow'],
  ['en-US', 'global.chargerTypes.patrol', undefined, 'global.chargerTypes.patrol'],
  ['en-US', 'constructor', undefined, 'constructor'],
  ['en-US', '', undefined, ''],
])('in %s, formats "%s" with %j as "%s"', (locale, id, values, expected) => {
  const logged = jest.spyOn(console, 'error');
  expect(createTestProvider().format(locale, id, values)).toBe(expected);
  expect(logged).not.toHaveBeenCalled();
});

test('adds server translations to the built-in ones of the same language only', async () => {
  const {calls, setLocale, ui, startRemoteLoading} = createTestProvider();
  const view = render(ui('de-DE', $tk.appName));
  await setLocale('en-US');
  await setLocale('de-DE');
  expect(calls).toEqual([]);
  await startRemoteLoading();
  await act(async () => calls[0]!.respond({texts: {appName: 'English'}}));
  expect(getShownText()).toBe('Lumora DE');
  await act(async () => calls[1]!.respond({texts: {appName: '<b>Hallo</b>', 'actions.ok': '{broken'}}));
  expect(getShownText()).toBe('<b>Hallo</b>');
  view.rerender(ui('de-DE', $tk.actions.ok, {amount: 1}));
  expect(getShownText()).toBe('OK');
});

test('fetches each language once, and again only after a failure', async () => {
  jest.useFakeTimers();
  const {calls, setLocale, format, startRemoteLoading} = createTestProvider();
  await startRemoteLoading();
  await Promise.all([setLocale('de-DE'), setLocale('de-DE')]);
  expect(calls).toHaveLength(1);
  for (const pauseMs of [1000, 4000, 60_000]) {
    await act(async () => calls.at(-1)!.fail());
    await act(() => jest.advanceTimersByTimeAsync(pauseMs));
  }
  expect(calls).toHaveLength(3);
  expect(format('de-DE', $tk.appName)).toBe('Lumora DE');
  await setLocale('de-DE');
  await act(async () => calls[3]!.respond({texts: null}));
  await setLocale('de-DE');
  expect(calls).toHaveLength(4);
  jest.useRealTimers();
});
