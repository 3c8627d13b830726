export const TaskAgeFilter = {
  all: 'All',
  older_than_time: 'Older than {time}',
  newer_than_time: 'Newer than {time}',
  timeHoursShort: '{hours}h',
  timeMinutesShort: '{minutes}m',
};
