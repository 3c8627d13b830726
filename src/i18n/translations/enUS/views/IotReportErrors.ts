export const IotReportErrors = {
  title: '{uuid} : {count, plural, one {# error} other {# errors}}',
};
