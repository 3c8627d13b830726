/** Returns the error codes in a comment as numbers, such as [12, 7] for "E12 E7". */
export const extractIotReportErrorCodes = (comment = ''): number[] =>
  comment.split(/\s/).flatMap(token => {
    const digits = /^E(\d+)/.exec(token)?.[1];
    return digits ? [Number(digits)] : [];
  });
