/*
 * Provides ready-made issue fields for sample vehicles, one group for each stage: to inspect, to
 * resolve, resolved, and earlier reports. The groups are built once when the module loads, and the
 * combined entry shares their arrays, so changing an array in place would affect each vehicle that
 * uses it.
 */
import {ReporterType} from '../../src/gen/didodoVazaz/enums/ReporterType';
import {VehicleIssueCategoryId as Category} from '../../src/gen/didodoVazaz/enums/VehicleIssueCategoryId';
import {VehicleIssueSubcategoryId as Part} from '../../src/gen/didodoVazaz/enums/VehicleIssueSubcategoryId';
import {getNowInSeconds} from '../getNowInSeconds';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import {getCategoryFields, getIssueFields} from './issueCatalog';

/**
 * Runs while the constants below are created, so the ages count from the moment of loading and
 * grow as the process runs. Three hours ago is the current time minus 10800 seconds.
 */
const getTimestampHoursAgo = (hours: number) => getNowInSeconds() - hours * 3600;
const resolver = {id: 105, first_name: 'Greta', last_name: 'Moss'};

/**
 * Covers a category with two reporters, one of them with empty names and no notes, and a category
 * with a single reporter.
 */
const issuesToInspectFields: Pick<StoredVehicle, 'vehicle_issues_to_inspect'> = {
  vehicle_issues_to_inspect: [
    {
      ...getCategoryFields(Category.BRAKES_SYSTEM),
      reporters: [
        {
          id: 101,
          first_name: 'Milda',
          last_name: 'Rask',
          timestamp: getTimestampHoursAgo(3),
          notes: 'The left lever is loose',
        },
        {id: 4711, first_name: '', last_name: '', timestamp: getTimestampHoursAgo(27)},
      ],
    },
    {
      ...getCategoryFields(Category.MUDGUARDS),
      reporters: [{id: 102, first_name: 'Tomas', last_name: 'Verne', timestamp: getTimestampHoursAgo(5)}],
    },
  ],
};

/**
 * One vandalized issue and one that isn't, so both values of the flag occur.
 */
const issuesToResolveFields: Pick<StoredVehicle, 'vehicle_issues_to_resolve'> = {
  vehicle_issues_to_resolve: [
    {...getIssueFields(Category.WHEELS_AND_TIRES, Part.TIRE_FRONT), is_vandalized: true},
    {...getIssueFields(Category.LIGHTS_AND_REFLECTORS, Part.LIGHT_REAR), is_vandalized: false},
  ],
};

/**
 * Unlike the issues to resolve, a resolved issue also has an issue type name and a resolver.
 */
const resolved: Pick<StoredVehicle, 'vehicle_resolved_issues'> = {
  vehicle_resolved_issues: [
    {
      ...getIssueFields(Category.WHEELS_AND_TIRES, Part.TIRE_REAR),
      vehicle_issue_type_name: 'Puncture',
      is_vandalized: false,
      resolver,
    },
  ],
};

/**
 * Without `comments` and `type`, the report is a plain problem with an empty comment list.
 */
const createReport = (
  reporter: ReporterType,
  hours: number,
  label: string,
  comments: string[] = [],
  type = 'problem',
) => ({
  reporter,
  type,
  created: getTimestampHoursAgo(hours),
  label,
  comments,
});

/**
 * The ages are 2, 6, 30, 50, 8 and 80 hours, so the list isn't sorted by time. The two charger
 * reports differ in type: one overrides the default, the other keeps it.
 */
const earlierReportsFields: Pick<StoredVehicle, 'reports'> = {
  reports: [
    createReport(ReporterType.SYSTEM, 2, 'Too many errors', ['E12 E7'], 'system_too_many_errors'),
    createReport(ReporterType.CLIENT, 6, 'Brakes do not work', ['Almost fell', 'Please look at it']),
    createReport(ReporterType.VEHICLE, 30, 'Vehicle fell over'),
    createReport(ReporterType.EXTERNAL_CLIENT, 50, 'Blocks a driveway'),
    createReport(ReporterType.CHARGER, 8, 'Check the frame', ['Seen on the camera'], 'admin_reported_problem'),
    createReport(ReporterType.CHARGER, 80, 'Throttle sticks'),
  ],
};

/** Fields for sample vehicles with issues. Each entry fills one list of issues, and `all` fills every list. */
export const sampleIssues = {
  toInspect: issuesToInspectFields,
  toResolve: issuesToResolveFields,
  resolved,
  earlier: earlierReportsFields,
  all: {...issuesToInspectFields, ...issuesToResolveFields, ...resolved, ...earlierReportsFields},
};
