/** Properties of the event for an automatic sign-out: when the tokens expired, if known. */
export const OthersAnalyticsMapper = ({
  accessTokenExpiresAt,
  refreshTokenExpiresAt
}: {
  accessTokenExpiresAt?: string
  refreshTokenExpiresAt?: string
}) => ({ access_token_expires_at: accessTokenExpiresAt, refresh_token_expires_at: refreshTokenExpiresAt })
