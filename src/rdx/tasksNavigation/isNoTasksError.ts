/** True if there are currently no tasks in the area. New ones may be added later. */
export const isNoTasksError = (error?: {message?: string} | null) => error?.message === 'NO_JOBS_IN_THE_AREA';
