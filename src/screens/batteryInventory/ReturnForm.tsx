import isEmpty from 'lodash/isEmpty';
import {StyleSheet} from 'react-native';

import {Section} from '../../components/screen/Section';
import type {BatteryReportFormData} from '../../rdx/batteryInventory/reports/types';
import {Colors} from '../../uikit';
import {NumberInput} from './NumberInput';
import {ReportFormLayout} from './ReportFormLayout';
import {type ReportFormErrors, type ReportFormProps, useReportForm} from './useReportForm';

const intlIds = $tk.views.BatteryInventoryReturnForm.fields;

function validateFromData(data: BatteryReportFormData, isEdit: boolean) {
  const hasBatteries = data.discharged_batteries || data.damaged_batteries || data.charged_batteries;
  const errors: ReportFormErrors = {};
  if (!hasBatteries) errors.discharged_batteries = intlIds.emptyBatteries.emptyError;
  if (!isEdit && data.photos.length === 0) errors.photos = intlIds.photos.emptyError;
  return isEmpty(errors) ? null : errors;
}

/** Form for batteries that a worker brings back to the warehouse. */
export function ReturnForm(props: ReportFormProps) {
  const form = useReportForm(props, validateFromData);
  const {data, errors, change} = form;
  return (
    <ReportFormLayout form={form} intlIds={intlIds} isSubmitted={props.isSubmitted}>
      <Section isFirst style={styles.counts}>
        <NumberInput
          value={data.discharged_batteries}
          onChange={discharged_batteries => change({discharged_batteries})}
          leftIconName="battery-empty"
          leftIconColor={Colors.content.secondary}
          placeholderIntlId={intlIds.emptyBatteries.placeholder}
          error={!!errors?.discharged_batteries}
          errorIntlId={errors?.discharged_batteries}
          editable={!props.isSubmitted}
        />
        <NumberInput
          value={data.charged_batteries || undefined}
          onChange={charged_batteries => change({charged_batteries})}
          leftIconName="battery-full"
          leftIconColor={Colors.content.secondary}
          placeholderIntlId={intlIds.fullBatteries.placeholder}
          editable={!props.isSubmitted}
        />
      </Section>
      <Section>
        <NumberInput
          value={data.damaged_batteries || undefined}
          onChange={damaged_batteries => change({damaged_batteries})}
          leftIconName="battery-faulty"
          leftIconColor={Colors.content.secondary}
          placeholderIntlId={intlIds.faultyBatteries.placeholder}
          editable={!props.isSubmitted}
        />
      </Section>
    </ReportFormLayout>
  );
}

const styles = StyleSheet.create({counts: {gap: 16}});
