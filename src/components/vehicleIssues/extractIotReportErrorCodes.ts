/** The numbers of the codes in a comment such as "E12 E7". */
export const extractIotReportErrorCodes = (comment = ''): number[] =>
  comment.split(/\s/).flatMap(token => {
    const digits = /^E(\d+)/.exec(token)?.[1];
    return digits ? [Number(digits)] : [];
  });
