import {useCallback, useEffect, useState} from 'react';
import {Keyboard} from 'react-native';

import type {BatteryInventoryReport, BatteryReportFormData} from '../../rdx/batteryInventory/reports/types';
import {useValidation} from '../../utils/hooks/useValidation';

/** Message ID of the error for each invalid field. */
export type ReportFormErrors = Partial<Record<keyof BatteryReportFormData, string>>;

export interface ReportFormProps {
  /** True while the form's request is in flight. */
  isSubmitted: boolean;
  /** Called only if the data is valid. */
  onSubmit: (data: BatteryReportFormData) => void;
  /** Report to edit. If missing, the form creates a new report. */
  initialValues?: BatteryInventoryReport;
}

export function useReportForm(
  {initialValues, onSubmit}: ReportFormProps,
  validateFromData: (data: BatteryReportFormData, isEdit: boolean) => ReportFormErrors | null,
) {
  const isEdit = !!initialValues;
  const [data, setData] = useState<BatteryReportFormData>({photos: [], ...initialValues});
  const {errors, validate} = useValidation(validateFromData);

  useEffect(() => {
    if (errors) validate(data, isEdit);
  }, [errors, validate, data, isEdit]);

  const change = useCallback(
    (changes: Partial<BatteryReportFormData>) => setData(previous => ({...previous, ...changes})),
    [],
  );
  const submit = () => {
    Keyboard.dismiss();
    if (validate(data, isEdit)) onSubmit(data);
  };
  return {data, errors, change, submit, isEdit};
}

export type UseReportFormResult = ReturnType<typeof useReportForm>;
