type AnalyticsEventData = Record<string, unknown>;

let endpointUrl = '';

/** If there's no URL, no events are sent. */
export function setAnalyticsUrl(analyticsUrl = ''): void {
  endpointUrl = analyticsUrl;
}

export async function sendAnalyticsEvent(event: string, record: AnalyticsEventData): Promise<void> {
  if (!endpointUrl) return;
  await fetch(endpointUrl, {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify({event, ...record}),
  });
}
