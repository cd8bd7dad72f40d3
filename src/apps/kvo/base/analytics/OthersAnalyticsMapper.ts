/** What is told of an automatic sign-out: when the two tokens ended, as far as that is known. */
export const OthersAnalyticsMapper = ({
  accessTokenExpiresAt,
  refreshTokenExpiresAt
}: {
  accessTokenExpiresAt?: string
  refreshTokenExpiresAt?: string
}) => ({ access_token_expires_at: accessTokenExpiresAt, refresh_token_expires_at: refreshTokenExpiresAt })
