/** Prints the result as JSON for the benchmark that started this process, and ends the process. */
export const printMeasurement = (measurement: Promise<object>): void =>
  void measurement.then(
    result => {
      console.log(JSON.stringify(result));
      process.exit(0);
    },
    error => {
      console.error(error);
      process.exit(1);
    },
  );
