/** Nothing to do in this area for now; there may be later. */
export const isNoTasksError = (error?: {message?: string} | null) => error?.message === 'NO_JOBS_IN_THE_AREA';
