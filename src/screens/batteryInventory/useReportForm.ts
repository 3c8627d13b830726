import {useCallback, useEffect, useState} from 'react';
import {Keyboard} from 'react-native';

import type {BatteryInventoryReport, BatteryReportFormData} from '../../rdx/batteryInventory/reports/types';
import {useValidation} from '../../utils/hooks/useValidation';

/** The message id of each field in error. */
export type ReportFormErrors = Partial<Record<keyof BatteryReportFormData, string>>;

export interface ReportFormProps {
  /** The request for this form is running. */
  isSubmitted: boolean;
  /** Called with valid data only. */
  onSubmit: (data: BatteryReportFormData) => void;
  /** Given, the form changes this report. */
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

export type ReportForm = ReturnType<typeof useReportForm>;
