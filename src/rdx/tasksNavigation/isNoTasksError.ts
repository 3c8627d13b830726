/** True if the request failed because there are currently no tasks in the area. */
export const isNoTasksError = (error?: {message?: string} | null) => error?.message === 'NO_JOBS_IN_THE_AREA';
