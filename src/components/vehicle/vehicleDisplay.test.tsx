import {render as renderBare, screen} from '@testing-library/react-native';
import type {ReactElement} from 'react';
import {IntlProvider} from 'react-intl';
import {StyleSheet, Text, View} from 'react-native';

import type {VehicleFeatureEnum} from '../../gen/didodoVazaz/enums/VehicleFeatureEnum';
import {flattenMessages} from '../../i18n/flattenMessages';
import {translationsEnUS} from '../../i18n/translations/enUS/translationsEnUS';
import {Colors} from '../../uikit';
import {ActionButtonsGrid} from './ActionButtonsGrid';
import {BatteryCharge} from './BatteryCharge';
import {DetailsRow} from './DetailsRow';
import {toIconName} from './toIconName';
import {VehicleFeatureList} from './VehicleFeatureList';

const messages = flattenMessages(translationsEnUS);
const renderWithTranslations = (element: ReactElement) =>
  renderBare(element, {
    wrapper: ({children}) => (
      <IntlProvider locale="en-US" messages={messages}>
        {children}
      </IntlProvider>
    ),
  });

it.each([
  [5, 'default', [5]],
  [6, 'default', [4, 4]],
  [8, 'default', [4, 4]],
  [10, 'default', [4, 4, 4]],
  [6, 'compact', [5, 5]],
  [10, 'compact', [5, 5]],
] as const)('arranges %d buttons in the %s grid in rows of %j cells', (count, variant, expected) => {
  const buttons = Array.from({length: count}, (_, index) => <Text key={index}>button</Text>);
  renderWithTranslations(
    <View testID="grid">
      <ActionButtonsGrid variant={variant}>
        {false}
        {buttons}
      </ActionButtonsGrid>
    </View>,
  );
  const {children} = screen.toJSON() as unknown as {children: {children: unknown[]}[]};
  expect(children.map(row => row.children.length)).toEqual(expected);
  expect(screen.getAllByText('button')).toHaveLength(count);
});

it.each([
  [31, '31%', Colors.bg.positivePrimary],
  [30, '30%', Colors.bg.warningPrimary],
  [11, '11%', Colors.bg.warningPrimary],
  [10, '10%', Colors.bg.dangerPrimary],
  [undefined, '0%', Colors.bg.positivePrimary],
])('shows a charge of %s as %s with the right color', (chargeLevel, text, color) => {
  renderWithTranslations(<BatteryCharge chargeLevel={chargeLevel} />);
  const fill = (screen.getByText(text).parent!.parent!.parent!.children[0] as unknown as {props: {style: object}})
    .props;
  expect(StyleSheet.flatten(fill.style)).toMatchObject({backgroundColor: color, width: text});
});

it('shows no charge for a faulty battery', () => {
  renderWithTranslations(<BatteryCharge isFaulty chargeLevel={50} />);
  expect(screen.getByText('(×_×)')).toBeTruthy();
  expect(screen.queryByText('50%')).toBeNull();
});

it('lists known and unknown features, and renders nothing without features', () => {
  const {rerender} = renderWithTranslations(
    <VehicleFeatureList features={['helmet', 'sidecar' as VehicleFeatureEnum]} />,
  );
  expect(screen.getByText('Features (2)')).toBeTruthy();
  expect(screen.getByText('Helmet')).toBeTruthy();
  expect(screen.getByText('sidecar')).toBeTruthy();
  rerender(<VehicleFeatureList features={[]} />);
  expect(screen.toJSON()).toBeNull();
});

it('prefers a message ID over a text', () => {
  renderWithTranslations(
    <DetailsRow textLeft="left" intlIdRight={$tk.global.today} textRight="right" textRightSecondary="below" />,
  );
  expect(screen.getAllByText(/./).map(({props}) => props.children)).toEqual(['left', 'Today', 'below']);
});

it('uses the rebalance icon for park tasks and the empty icon for unknown tasks', () => {
  expect(['park', 'flying'].map(toIconName)).toEqual(['task-rebalance', 'empty']);
});
