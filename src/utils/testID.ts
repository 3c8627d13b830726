type Part = string | null | undefined;

export const getExtendedTestID = (base: Part, suffix: Part): string => (base && suffix ? `${base}.${suffix}` : '');

export const getCustomTestID = (base: Part, name: Part): string => (base && name ? `${base}.@${name}` : '');

export const getIndexTestID = (base: Part, index: number | null | undefined): string =>
  getCustomTestID(base, index?.toString());

export const getDisabledTestID = (base: Part): string => (base ? `${base}-disabled` : '');

export const getErrorTestID = (base: Part): string => getExtendedTestID(base, 'error');

export const getOptionCheckboxTestIDs = (base: Part) => ({
  default: base ?? '',
  checked: getExtendedTestID(base, ':checked'),
  disabled: getExtendedTestID(base, '-disabled'),
  checkedDisabled: getExtendedTestID(base, ':checked-disabled'),
});

export function getOptionCheckboxTestID(base: Part, checked?: boolean, disabled?: boolean): string {
  const ids = getOptionCheckboxTestIDs(base);
  if (checked) return disabled ? ids.checkedDisabled : ids.checked;
  return disabled ? ids.disabled : ids.default;
}
