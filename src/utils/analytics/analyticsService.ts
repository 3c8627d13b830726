type AnalyticsEventData = Record<string, unknown>;

let endpointUrl = '';

/** Without an address nothing is sent. */
export function startAnalytics(analyticsUrl = ''): void {
  endpointUrl = analyticsUrl;
}

/** A layer of ours over the usage-analytics service: each record is one POST. */
export async function sendAnalytics(event: string, record: AnalyticsEventData): Promise<void> {
  if (!endpointUrl) return;
  await fetch(endpointUrl, {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify({event, ...record}),
  });
}
