/** Creates the properties of the analytics event for an automatic sign-out. */
export const OthersAnalyticsMapper = ({
  accessTokenExpiresAt,
  refreshTokenExpiresAt
}: {
  accessTokenExpiresAt?: string
  refreshTokenExpiresAt?: string
}) => ({ access_token_expires_at: accessTokenExpiresAt, refresh_token_expires_at: refreshTokenExpiresAt })
