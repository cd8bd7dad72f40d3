import { clearMigratedData, migrateAuthToken, migrateLocale } from '@core/host-bridge/hostBridge'
import { deleteStoredFiles } from '@platform/files/clearFiles'
import { asyncStore } from '@platform/storage/asyncStore'
import { analyticsClient } from '@platform/vendors/analytics'
import { crashReports } from '@platform/vendors/crashReports'
import { messaging } from '@platform/vendors/messaging'
import { clearCookies } from '@platform/web-pages/cookies'
import { action, makeObservable, observable } from 'mobx'
import { NOOP } from '../../base/constants/common'
import { NO_INTERNET_ERROR } from '../../base/constants/network'
import { LOGIN_STACK } from '../../base/constants/screenNames'
import { logFailure } from '../../base/logging/logFailure'
import { NavigationService } from '../../base/navigation/NavigationService'
import { runRequest } from '../../base/network/runRequest'
import type { AppState } from '../AppState'
import { change } from '../change'
import type { Profile } from '../Profile'
import { isAgent, isSupportedAccount, UNSUPPORTED_ACCOUNT_TYPE, USER_IS_NOT_AN_AGENT } from './accounts'
import { failureOf, INVALID_CREDENTIAL, isCodeRequired, isRejected, rejectionOf, signInOf } from './answers'
import { authRequests } from './authRequests'
import { codeChannels } from './codeChannels'
import { Session } from './Session'
import { type Credentials, type Failure, type MfaData, type MfaMode, MfaOauthErrorType, type SignIn } from './types'

/** Called with `true` if the agent has to enter a code, and without arguments once signed in. */
type SuccessCallback = (isCodeRequired?: true) => void
/** Called after a failure. `failure` is missing if there are no details to show. */
type FailureCallback = (failure?: Failure) => void

interface Progress {
  loading: boolean
  success?: boolean
}

/** Signs agents in and out. */
export class Auth extends Session {
  mfaData: MfaData | undefined = undefined
  fetchInfo: { loading: boolean; error?: Failure } = { loading: false }
  verifyOtpFetchInfo: Progress = { loading: false }
  /** State of the request for another code. `error` is set if the service has refused to send one. */
  resendMfaFetchInfo: Progress & { error?: Failure } = { loading: false }
  /** State of the password reset. If `success` is false, no account has this address, or the outcome is unknown. */
  resetPasswordFetchInfo: { loading: boolean; loaded: boolean; success: boolean; hasUnknownOutcome?: boolean } = {
    loading: false,
    loaded: false,
    success: false
  }

  constructor(
    readonly appStateStore: AppState,
    readonly profile: Profile
  ) {
    super()
    makeObservable<Auth, 'storeSignIn' | 'rejectSignIn'>(this, {
      mfaData: observable,
      fetchInfo: observable,
      verifyOtpFetchInfo: observable,
      resendMfaFetchInfo: observable,
      resetPasswordFetchInfo: observable,
      login: action.bound,
      verifyOtp: action.bound,
      resendMfa: action.bound,
      postAuthSuccess: action.bound,
      getUserData: action.bound,
      logout: action.bound,
      resetPassword: action.bound,
      storeSignIn: action,
      rejectSignIn: action
    })
  }

  protected get locale() {
    return this.appStateStore.locale
  }

  async login(
    credentials: Credentials,
    successCallback: SuccessCallback = NOOP,
    failureCallback: FailureCallback = NOOP
  ): Promise<void> {
    this.resetSession()
    // Clear the data of an earlier attempt, whose requests may still be pending.
    this.profile.clear()
    this.mfaData = undefined
    this.fetchInfo = { loading: true }
    const sendAgain = () => void this.login(credentials, successCallback, failureCallback)
    await runRequest<SignIn | MfaData>({
      send: async () => {
        const response = await authRequests.login(this.locale, credentials, sendAgain)
        return isCodeRequired(response) ? response : signInOf(response)
      },
      write: response => {
        if (!isCodeRequired(response)) return
        const [channel] = codeChannels(response)
        this.mfaData = { ...response, sent: channel && { [channel]: Date.now() } }
        this.fetchInfo = { loading: false }
      },
      writeFailure: error => {
        this.fetchInfo = { loading: false, error: failureOf(error) }
      },
      onSuccess: response =>
        isCodeRequired(response)
          ? successCallback(true)
          : this.postAuthSuccess({ result: response, successCallback, failureCallback }),
      onFailure: error => {
        // Don't call the callback while the phone is offline, because the snackbar already offers to retry.
        if (error === NO_INTERNET_ERROR) logFailure('Error while login', error, { evenOffline: true })
        else failureCallback(rejectionOf(error, INVALID_CREDENTIAL))
      }
    })
  }

  /** Checks a sign-in code. Calls `postAuthErrorCallback` if the account can't be checked, or may not use the app. */
  async verifyOtp({
    otp,
    mfaType,
    successCallback = NOOP,
    failureCallback = NOOP,
    postAuthErrorCallback = NOOP
  }: {
    otp: string
    mfaType: MfaMode
    successCallback?: SuccessCallback
    failureCallback?: FailureCallback
    postAuthErrorCallback?: FailureCallback
  }): Promise<void> {
    const end = (success: boolean) => change<Auth>(this, { verifyOtpFetchInfo: { loading: false, success } })
    this.verifyOtpFetchInfo = { loading: true }
    this.isAccessTokenExpired = false
    await runRequest({
      send: async () =>
        signInOf(await authRequests.verifyCode(this.locale, this.mfaData?.errors[0][mfaType]?.token, otp)),
      writeFailure: () => end(false),
      log: 'Error while verifyOtp',
      onSuccess: result =>
        this.postAuthSuccess({
          result,
          successCallback: () => {
            successCallback()
            end(true)
          },
          failureCallback: failure => {
            postAuthErrorCallback(failure)
            end(false)
          }
        }),
      onFailure: error => failureCallback(rejectionOf(error, MfaOauthErrorType.InvalidGrant))
    })
  }

  async resendMfa(mfaType: MfaMode): Promise<void> {
    this.resendMfaFetchInfo = { loading: true }
    await runRequest({
      target: [this, 'resendMfaFetchInfo'],
      send: () => authRequests.resendCode(this.locale, this.mfaData?.errors[0][mfaType]?.token),
      write: () => {
        const { mfaData } = this
        this.mfaData = mfaData && { ...mfaData, sent: { ...mfaData.sent, [mfaType]: Date.now() } }
        this.resendMfaFetchInfo = { loading: false, success: true }
      },
      writeFailure: error => {
        this.resendMfaFetchInfo = { loading: false, success: false, error: rejectionOf(error) }
      },
      log: 'Error while resendMfa'
    })
  }

  /** Completes the sign-in after the service has accepted it, unless the app doesn't support the account. */
  async postAuthSuccess({
    result,
    successCallback = NOOP,
    failureCallback = NOOP
  }: {
    result: SignIn
    successCallback?: SuccessCallback
    failureCallback?: FailureCallback
  }): Promise<void> {
    const { accessToken, user } = result
    const rejectSignIn = (failure?: Failure, error = failure) => {
      this.rejectSignIn(error)
      failureCallback(failure)
    }
    if (!user || !isAgent(user)) {
      this.rejectSignIn()
      return failureCallback({ name: USER_IS_NOT_AN_AGENT })
    }
    await this.profile.fetchProfile(
      { agentId: user.agentId, accessToken },
      () => {
        if (!isSupportedAccount(this.profile.profileData.webUser?.accountRule)) {
          return rejectSignIn({ name: UNSUPPORTED_ACCOUNT_TYPE })
        }
        if (!this.storeSignIn(result)) return failureCallback()
        successCallback()
      },
      () => rejectSignIn(undefined, { name: 'profile load failed' })
    )
  }

  /** Stores the session after a sign-in. Returns false if that fails, for example because the storage is full. */
  private storeSignIn(signIn: SignIn): boolean {
    this.data = signIn
    this.mfaData = undefined
    this.fetchInfo = { loading: false }
    try {
      migrateAuthToken(signIn.accessToken, signIn.refreshToken)
      migrateLocale(this.locale)
    } catch (error) {
      crashReports.report(error)
      this.rejectSignIn()
      return false
    }
    deleteOldSignIn()
    return true
  }

  private rejectSignIn(error?: Failure) {
    this.data = undefined
    this.mfaData = undefined
    this.fetchInfo = { loading: false, error }
    this.profile.clear()
    clearMigratedData()
    clearCookies()
  }

  async getUserData(successCallback: () => void = NOOP, failureCallback: FailureCallback = NOOP): Promise<void> {
    this.fetchInfo = { loading: true }
    await runRequest({
      target: [this, 'user'],
      send: () => authRequests.user(this.locale),
      write: user => {
        this.data = this.data && { ...this.data, user: { ...this.data.user, ...user } }
        this.fetchInfo = { loading: false }
      },
      writeFailure: error => {
        this.fetchInfo = { loading: false, error: failureOf(error) }
      },
      onSuccess: () => successCallback(),
      onFailure: error => failureCallback(failureOf(error))
    })
  }

  logout(): void {
    // Clear `data` first, or removing the shared sign-in would look like a sign-out by another part of the app.
    this.data = undefined
    clearMigratedData()
    deleteOldSignIn()
    this.resetSession()
    this.mfaData = undefined
    messaging.changeUser('')
    clearCookies()
    deleteStoredFiles()
    // Don't attribute the next agent's events to this one.
    void analyticsClient().userInfo.set(({ anonymousId }) => ({ anonymousId }))
    NavigationService.replace(LOGIN_STACK)
    this.appStateStore.hasListingsOnboardingTooltipShown = false
    this.appStateStore.hasListingsRedDotShown = false
  }

  protected override resetSession() {
    super.resetSession()
    this.fetchInfo = { loading: false }
    this.verifyOtpFetchInfo = { loading: false }
    this.resendMfaFetchInfo = { loading: false }
  }

  async resetPassword({ email }: { email: string }): Promise<void> {
    const end = (success: boolean, hasUnknownOutcome?: boolean) => {
      this.resetPasswordFetchInfo = { loading: false, loaded: true, success, hasUnknownOutcome: hasUnknownOutcome }
    }
    this.resetPasswordFetchInfo = { loading: true, loaded: false, success: false }
    await runRequest({
      target: [this, 'resetPasswordFetchInfo'],
      ignoresSignOut: true,
      send: () => authRequests.resetPassword(this.locale, email),
      write: response => end(response.success === true),
      writeFailure: error => end(false, !isRejected(error)),
      log: 'Error while reseting password'
    })
  }

  /** Sends a code to a mobile number, to verify that it is the agent's. */
  generateOTP = (recipient: string) => withErrorLog(authRequests.sendMobileCode(this.locale, recipient))

  verifyMobileOTP = (code: string, otpId: string) =>
    withErrorLog(authRequests.verifyMobileCode(this.locale, code, otpId))
}

async function withErrorLog<T>(request: Promise<T>): Promise<T> {
  try {
    return await request
  } catch (error) {
    logFailure('Error while sending otp', error)
    throw error
  }
}

/** Deletes the session that an older version of the app has stored. Otherwise, the next start would restore it. */
function deleteOldSignIn() {
  asyncStore.removeItem('data').catch(error => crashReports.report(error))
}
