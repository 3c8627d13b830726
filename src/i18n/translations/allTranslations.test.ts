import {type MessageFormatElement, parse, TYPE} from '@formatjs/icu-messageformat-parser';
import {createIntl} from 'react-intl';

import {flattenMessages} from '../flattenMessages';
import {allTranslations} from './allTranslations';
import {olderEnglish} from './olderEnglish';

const base = flattenMessages(olderEnglish);

/** Parts of a message that must be the same in each translation: placeholder names and numbers. */
interface MessageContent {
  arguments: Set<string>;
  figures: Set<string>;
  plurals: string[][];
  others: number[];
}

function collectMessageContent(
  elements: MessageFormatElement[],
  content: MessageContent = {arguments: new Set(), figures: new Set(), plurals: [], others: []},
): MessageContent {
  for (const element of elements) {
    if (element.type === TYPE.literal) element.value.match(/\d+/g)?.forEach(figure => content.figures.add(figure));
    else if (element.type === TYPE.argument) content.arguments.add(element.value);
    else if (element.type === TYPE.plural) {
      content.arguments.add(element.value);
      content.plurals.push(Object.keys(element.options));
      Object.values(element.options).forEach(option => collectMessageContent(option.value, content));
    } else if (element.type !== TYPE.pound) content.others.push(element.type);
  }
  return content;
}

const getMessageContent = (text: string) => collectMessageContent(parse(text, {ignoreTag: true}));

const ALPHABETS = [/\p{Script=Latin}/u, /\p{Script=Cyrillic}/u, /\p{Script=Georgian}/u, /\p{Script=Arabic}/u];
const mixesAlphabets = (text: string) =>
  (text.match(/\p{L}+/gu) ?? []).some(word => ALPHABETS.filter(alphabet => alphabet.test(word)).length > 1);

/** Translations that intentionally contain different numbers than the English text. */
const messagesWithDifferentNumbers = new Set(['ka-GE views.VehicleTaskDescriptionScreen.description.battery_swap']);

describe.each(Object.keys(allTranslations).filter(locale => locale !== 'en-US'))('%s', locale => {
  const texts = Object.entries(flattenMessages(allTranslations[locale]!)).filter(
    ([id, text]) => id in base && text !== base[id],
  );
  const categories = new Intl.PluralRules(locale).resolvedOptions().pluralCategories as string[];

  it('uses the same placeholders and numbers as the English text, and does not mix alphabets within a word', () => {
    const faults = texts.flatMap(([id, text]) => {
      const [own, english] = [getMessageContent(text), getMessageContent(base[id])];
      const found = [
        own.others.length > 0 && 'has an argument that is neither plain nor a plural',
        String([...own.arguments].sort()) !== String([...english.arguments].sort()) && 'takes other arguments',
        own.plurals.some(forms => !forms.includes('other')) && 'has a plural without "other"',
        own.plurals.some(forms => forms.some(form => !form.startsWith('=') && !categories.includes(form))) &&
          'has a plural form that the language lacks',
        !messagesWithDifferentNumbers.has(`${locale} ${id}`) &&
          String([...own.figures].sort()) !== String([...english.figures].sort()) &&
          'states other figures',
        mixesAlphabets(text) && 'mixes two alphabets in a word',
      ];
      return found.filter(Boolean).map(fault => `${id} ${fault}: ${text}`);
    });
    expect(faults).toEqual([]);
  });
});

test.each([
  ['es-ES', 'views.DeploySessionScannerScreen.lockAllVehiclesLabelWithCounter', {toLock: 1}, /\D$/],
  ['es-ES', 'views.DeploySessionScannerScreen.lockAllVehiclesLabelWithCounter', {toLock: 2}, / \(2\)$/],
  ['es-ES', 'views.RepairHistoryScreen.fixedIssuesText', {amount: 0}, /^\D+$/],
  ['es-MX', 'appName', {}, /^Zelvo Charger$/],
  ['hu-HU', 'global.vehiclesAmount', {amount: 1}, /^1 vehicle$/],
  ['ar-SA', 'views.BatteryInventoryMultiBatteryQRScannerOverlay.scannedCounter', {scannedCount: 1}, /batteries/],
  ['ru-RU', 'views.RepairHistoryScreen.fixedIssuesText', {amount: 0}, /^Дело исправлено$/],
  ['ru-RU', 'views.RepairHistoryScreen.fixedIssuesText', {amount: 3}, /^3 проблемы исправлено$/],
  ['ru-RU', 'views.RepairHistoryScreen.fixedIssuesText', {amount: 21}, /^21 проблема исправлено$/],
  ['sk-SK', 'global.vehiclesAmount', {amount: 3}, /^3 vozidlá$/],
  ['sk-SK', 'global.vehiclesAmount', {amount: 21}, /^21 vozidiel$/],
  ['uk-UA', 'global.vehiclesAmount', {amount: 21}, /^21 самокат$/],
  ['hr-HR', 'global.percentUnit', {value: 85}, /^85 %$/],
  // The screen shows the number separately, so this text must not contain it.
  ['lt-LT', 'views.RepairStatisticsScreen.vehiclesRepaired', {amount: 5}, /^\D+$/],
  ['ka-GE', 'views.VehicleTaskList.vehicleTaskPriority', {value: 'Low'}, /^Low \p{Script=Georgian}+$/u],
])('%s formats %s with %j', (locale, id, values, expected) => {
  const messages = flattenMessages(allTranslations[locale]!);
  expect(createIntl({locale, messages}).formatMessage({id}, values)).toMatch(expected);
});
