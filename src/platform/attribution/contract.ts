interface AttributionOptions {
  action?: string;
  label?: string | number;
  value?: number;
  customAttributes?: Record<string, unknown>;
  semanticAttributes?: Record<string, unknown>;
}

/** An empty record means that nobody is signed in. */
interface AttributionUser {
  ID?: string;
  alias?: Record<string, string>;
  attributes?: Record<string, string>;
}

export interface Attribution {
  trackEvent(category: string, options?: AttributionOptions): void;
  setUser(user: AttributionUser): void;
  /** Once at start: purchases of the phone's store are reported by the service itself. */
  startInAppPurchaseTracking(): void;
}
