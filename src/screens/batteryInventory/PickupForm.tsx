import isEmpty from 'lodash/isEmpty';

import {Section} from '../../components/screen/Section';
import type {BatteryReportFormData} from '../../rdx/batteryInventory/reports/types';
import {Colors} from '../../uikit';
import {NumberInput} from './NumberInput';
import {ReportFormLayout} from './ReportFormLayout';
import {type ReportFormErrors, type ReportFormProps, useReportForm} from './useReportForm';

const intlIds = $tk.views.BatteryInventoryPickupForm.fields;

function validateFromData({charged_batteries, photos}: BatteryReportFormData, isEdit: boolean) {
  const errors: ReportFormErrors = {};
  if (!charged_batteries) errors.charged_batteries = intlIds.fullBatteries.emptyError;
  if (!isEdit && photos.length === 0) errors.photos = intlIds.photos.emptyError;
  return isEmpty(errors) ? null : errors;
}

/** Form for batteries that a worker takes out of the warehouse. */
export function PickupForm(props: ReportFormProps) {
  const form = useReportForm(props, validateFromData);
  const {data, errors, change} = form;
  return (
    <ReportFormLayout form={form} intlIds={intlIds} isSubmitted={props.isSubmitted}>
      <Section isFirst>
        <NumberInput
          value={data.charged_batteries}
          onChange={charged_batteries => change({charged_batteries})}
          leftIconName="battery-full"
          leftIconColor={Colors.content.secondary}
          placeholderIntlId={intlIds.fullBatteries.placeholder}
          error={!!errors?.charged_batteries}
          errorIntlId={errors?.charged_batteries}
          editable={!props.isSubmitted}
        />
      </Section>
    </ReportFormLayout>
  );
}
