type AnalyticsRecord = Record<string, unknown>;

let address = '';

/** Without an address nothing is sent. */
export function startAnalytics(analyticsUrl = ''): void {
  address = analyticsUrl;
}

/** A layer of ours over the usage-analytics service: each record is one POST. */
export async function sendAnalytics(event: string, record: AnalyticsRecord): Promise<void> {
  if (!address) return;
  await fetch(address, {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify({event, ...record}),
  });
}
