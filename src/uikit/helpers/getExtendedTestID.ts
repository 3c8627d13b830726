export function getExtendedTestID(id: string | undefined, suffix: string | undefined): string {
  return id && suffix ? `${id}.${suffix}` : '';
}
