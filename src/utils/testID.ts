type TestIDPart = string | null | undefined;

export const getExtendedTestID = (base: TestIDPart, suffix: TestIDPart): string =>
  base && suffix ? `${base}.${suffix}` : '';

export const getCustomTestID = (base: TestIDPart, name: TestIDPart): string => (base && name ? `${base}.@${name}` : '');

export const getIndexTestID = (base: TestIDPart, index: number | null | undefined): string =>
  getCustomTestID(base, index?.toString());

export const getDisabledTestID = (base: TestIDPart): string => (base ? `${base}-disabled` : '');

export const getErrorTestID = (base: TestIDPart): string => getExtendedTestID(base, 'error');

export const getOptionCheckboxTestIDs = (base: TestIDPart) => ({
  default: base ?? '',
  checked: getExtendedTestID(base, ':checked'),
  disabled: getExtendedTestID(base, '-disabled'),
  checkedDisabled: getExtendedTestID(base, ':checked-disabled'),
});

export function getOptionCheckboxTestID(base: TestIDPart, checked?: boolean, disabled?: boolean): string {
  const ids = getOptionCheckboxTestIDs(base);
  if (checked) return disabled ? ids.checkedDisabled : ids.checked;
  return disabled ? ids.disabled : ids.default;
}
