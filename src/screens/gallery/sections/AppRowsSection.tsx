import {useState} from 'react';
import {View} from 'react-native';

import {BaseRowComponent} from '../../../components/rows/BaseRowComponent';
import {BaseRowTextComponent} from '../../../components/rows/BaseRowTextComponent';
import {Expandable} from '../../../components/rows/Expandable';
import {FilterChips} from '../../../components/rows/FilterChips';
import {InfoLabel} from '../../../components/rows/InfoLabel';
import {MessageLabel} from '../../../components/rows/MessageLabel';
import {RadioGroup} from '../../../components/rows/RadioGroup';
import {ScreenMenuItem} from '../../../components/rows/ScreenMenuItem';
import {SelectorSwitch} from '../../../components/rows/SelectorSwitch';
import {SelectStateButton} from '../../../components/rows/SelectStateButton';
import {SwitchRow} from '../../../components/rows/SwitchRow';
import {Tag} from '../../../components/rows/Tag';
import {Colors, Icon, Text} from '../../../uikit';
import {GallerySample} from '../GallerySample';

const sampleChipLabels = ['Battery swap', 'Collect', 'Safety check', 'Licence plate replacement'];

function FilterChipsSample({scrollable}: {scrollable?: boolean}) {
  const [selected, setSelected] = useState<Record<number, boolean>>({0: true});
  const items = sampleChipLabels.map((name, id) => ({
    id,
    name,
    selected: selected[id],
    disabled: id === 2,
    icon: id === 1 ? ({color}: {color: string}) => <Icon name="search" size={16} color={color} /> : undefined,
  }));
  return (
    <FilterChips
      items={items}
      scrollable={scrollable}
      onChange={(id, isSelected) => setSelected({...selected, [id]: isSelected})}
    />
  );
}

function SwitchRowsSample() {
  const [isOn, setIsOn] = useState(true);
  return (
    <View>
      <SwitchRow
        id="on"
        titleText="Scooters"
        textSecondary="12"
        selected={isOn}
        onPress={(_, value) => setIsOn(value)}
      />
      <SwitchRow
        id="off"
        titleText="A long title that does not fit into the width of a phone"
        selected={false}
        disabled
        icon={<Icon name="alert" />}
      />
    </View>
  );
}

function RadioGroupSample({isLeftSide}: {isLeftSide?: boolean}) {
  const [selected, setSelected] = useState(1);
  const items = [
    {value: 1, label: 'By my location'},
    {value: 2, label: 'Vilnius'},
    {value: 3, label: 'A city whose name is so long that it needs a second line on a phone'},
  ];
  return <RadioGroup items={items} selected={selected} onSelect={setSelected} isLeftSide={isLeftSide} />;
}

const options = [
  {label: 'QR code', value: 'qr', testID: 'gallery.segment.qr'},
  {label: 'Frame number', value: 'frame', testID: 'gallery.segment.frame'},
];

/** Shows the rows and inputs from `src/components`. For rows from the UI kit, see `ListItemsAndImagesSection`. */
export const AppRowsSection = () => (
  <>
    <GallerySample title="Rows: texts, a right part, disabled">
      <BaseRowTextComponent
        iconName="search"
        isRow
        textPrimary="123-456"
        rightPart={<Tag label="Charging" icon="battery-half" />}
        onPress={() => {}}
      />
      <BaseRowTextComponent
        textPrimary="Wheel, front"
        textExtra="WH-0012"
        textSecondary="A description that is cut to a single line because the row has no more room for it"
        textSecondaryLines={1}
        textSecondaryColor={Colors.content.secondary}
      />
      <BaseRowComponent disabled noBorder rightPart={<Icon name="chevron-down" />}>
        <Text>Disabled</Text>
      </BaseRowComponent>
    </GallerySample>
    <GallerySample title="Switch rows">
      <SwitchRowsSample />
    </GallerySample>
    <GallerySample title="Filter chips, wrapped and on one line">
      <FilterChipsSample />
      <FilterChipsSample scrollable />
    </GallerySample>
    <GallerySample title="Radio group, circles at the right and at the left">
      <RadioGroupSample />
      <RadioGroupSample isLeftSide />
    </GallerySample>
    <GallerySample title="Segmented switch: normal, disabled, over the camera">
      <SelectorSwitch options={options} onPress={() => {}} />
      <SelectorSwitch options={options} initial={1} disabled onPress={() => {}} />
      <View style={{backgroundColor: Colors.neutral600, padding: 16}}>
        <SelectorSwitch options={options} variant="darkTransparency" onPress={() => {}} />
      </View>
    </GallerySample>
    <GallerySample title="State buttons and tags">
      <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 8}}>
        <SelectStateButton state="selected" label="Brakes" />
        <SelectStateButton state="notSelected" label="Lights" />
        <SelectStateButton state="confirmed" label="Frame" />
        <Tag label="On hold" />
        <Tag label="Overdue" icon="alert" variant="warning" />
      </View>
    </GallerySample>
    <GallerySample title="Expandable: closed, always open">
      <Expandable titleComponent={<Text type="BodyMAccent">Battery history</Text>}>
        <Text>Swapped yesterday</Text>
      </Expandable>
      <Expandable isExpandedAlways titleComponent={<Text type="BodyMAccent">Last action</Text>}>
        <Text>Deployed today</Text>
      </Expandable>
    </GallerySample>
    <GallerySample title="Messages">
      <MessageLabel intlId="Leave the vehicle upright and away from the entrance of the building." />
      <InfoLabel intlId="Only vehicles of your area are shown." />
    </GallerySample>
    <GallerySample title="Menu card">
      <ScreenMenuItem
        illustration={<Icon name="battery-full" size={48} />}
        title="Battery maintenance"
        description="Inspect, repair and charge batteries"
      />
    </GallerySample>
  </>
);
