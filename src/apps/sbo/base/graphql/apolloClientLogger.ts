/** Where screens leave failures of their own requests; the client itself has reported them. */
export const apolloClientLogger = (_failure: { key: string; error: unknown }): void => {}
