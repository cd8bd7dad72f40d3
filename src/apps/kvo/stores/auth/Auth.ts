import { clearMigratedData, migrateAuthToken, migrateLocale } from '@core/host-bridge/hostBridge'
import { analyticsClient } from '@platform/analytics'
import { asyncStore } from '@platform/asyncStore'
import { forgetFiles } from '@platform/clearFiles'
import { clearCookies } from '@platform/cookies'
import { crashReports } from '@platform/crashReports'
import { messaging } from '@platform/messaging'
import { action, makeObservable, observable } from 'mobx'
import { NOOP } from '../../base/constants/common'
import { NO_INTERNET_ERROR } from '../../base/constants/network'
import { LOGIN_STACK } from '../../base/constants/screenNames'
import { logFailure } from '../../base/logging/logFailure'
import { NavigationService } from '../../base/navigation/NavigationService'
import { ask } from '../../base/network/ask'
import type { AppState } from '../AppState'
import { change } from '../change'
import type { Profile } from '../Profile'
import { isAgent, isSupportedAccount, UNSUPPORTED_ACCOUNT_TYPE, USER_IS_NOT_AN_AGENT } from './accounts'
import { failureOf, INVALID_CREDENTIAL, isCodeRequired, isTurnedDown, refusalOf, signInOf } from './answers'
import { authRequests } from './authRequests'
import { codeChannels } from './codeChannels'
import { Session } from './Session'
import { type Credentials, type Failure, type MfaData, type MfaMode, MfaOauthErrorType, type SignIn } from './types'

/** Called with `true` when a code is asked for, and without it when the agent is signed in. */
type Succeed = (isCodeRequired?: true) => void
/** Called with nothing when there is nothing more to say than that it failed. */
type Fail = (failure?: Failure) => void

interface Progress {
  loading: boolean
  success?: boolean
}

/** How agents sign in and out. */
export class Auth extends Session {
  mfaData: MfaData | undefined = undefined
  fetchInfo: { loading: boolean; error?: Failure } = { loading: false }
  verifyOtpFetchInfo: Progress = { loading: false }
  /** With a failure when the service has turned the request down. */
  resendMfaFetchInfo: Progress & { error?: Failure } = { loading: false }
  /** An address without success is unknown, unless the service could not be asked. */
  resetPasswordFetchInfo: { loading: boolean; loaded: boolean; success: boolean; isUnanswered?: boolean } = {
    loading: false,
    loaded: false,
    success: false
  }

  constructor(
    readonly appStateStore: AppState,
    readonly profile: Profile
  ) {
    super()
    makeObservable<Auth, 'admit' | 'refuse'>(this, {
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
      admit: action,
      refuse: action
    })
  }

  protected get locale() {
    return this.appStateStore.locale
  }

  async login(credentials: Credentials, successCallback: Succeed = NOOP, failureCallback: Fail = NOOP): Promise<void> {
    this.startOver()
    // The profile of an earlier attempt may still arrive, and so may its code.
    this.profile.clear()
    this.mfaData = undefined
    this.fetchInfo = { loading: true }
    const repeat = () => void this.login(credentials, successCallback, failureCallback)
    await ask<SignIn | MfaData>({
      send: async () => {
        const answer = await authRequests.login(this.locale, credentials, repeat)
        return isCodeRequired(answer) ? answer : signInOf(answer)
      },
      write: answer => {
        if (!isCodeRequired(answer)) return
        const [channel] = codeChannels(answer)
        this.mfaData = { ...answer, sent: channel && { [channel]: Date.now() } }
        this.fetchInfo = { loading: false }
      },
      writeFailure: error => {
        this.fetchInfo = { loading: false, error: failureOf(error) }
      },
      onSuccess: answer =>
        isCodeRequired(answer)
          ? successCallback(true)
          : this.postAuthSuccess({ result: answer, successCallback, failureCallback }),
      onFailure: error => {
        // The snackbar offers the sign-in again; there is nothing for the screen to tell.
        if (error === NO_INTERNET_ERROR) logFailure('Error while login', error, { evenOffline: true })
        else failureCallback(refusalOf(error, INVALID_CREDENTIAL))
      }
    })
  }

  /** `postAuthErrorCallback` hears of accounts that may not use the app, or cannot be checked. */
  async verifyOtp({
    otp,
    mfaType,
    successCallback = NOOP,
    failureCallback = NOOP,
    postAuthErrorCallback = NOOP
  }: {
    otp: string
    mfaType: MfaMode
    successCallback?: Succeed
    failureCallback?: Fail
    postAuthErrorCallback?: Fail
  }): Promise<void> {
    const end = (success: boolean) => change<Auth>(this, { verifyOtpFetchInfo: { loading: false, success } })
    this.verifyOtpFetchInfo = { loading: true }
    this.isAccessTokenExpired = false
    await ask({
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
      onFailure: error => failureCallback(refusalOf(error, MfaOauthErrorType.InvalidGrant))
    })
  }

  async resendMfa(mfaType: MfaMode): Promise<void> {
    this.resendMfaFetchInfo = { loading: true }
    await ask({
      place: [this, 'resendMfaFetchInfo'],
      send: () => authRequests.resendCode(this.locale, this.mfaData?.errors[0][mfaType]?.token),
      write: () => {
        const { mfaData } = this
        this.mfaData = mfaData && { ...mfaData, sent: { ...mfaData.sent, [mfaType]: Date.now() } }
        this.resendMfaFetchInfo = { loading: false, success: true }
      },
      writeFailure: error => {
        this.resendMfaFetchInfo = { loading: false, success: false, error: refusalOf(error) }
      },
      log: 'Error while resendMfa'
    })
  }

  /** Lets in whom the service has let in, unless the account is of a kind that may not use the app. */
  async postAuthSuccess({
    result,
    successCallback = NOOP,
    failureCallback = NOOP
  }: {
    result: SignIn
    successCallback?: Succeed
    failureCallback?: Fail
  }): Promise<void> {
    const { accessToken, user } = result
    const refuse = (failure?: Failure, error = failure) => {
      this.refuse(error)
      failureCallback(failure)
    }
    if (!user || !isAgent(user)) {
      this.refuse()
      return failureCallback({ name: USER_IS_NOT_AN_AGENT })
    }
    await this.profile.fetchProfile(
      { agentId: user.agentId, accessToken },
      () => {
        if (!isSupportedAccount(this.profile.profileData.webUser?.accountRule)) {
          return refuse({ name: UNSUPPORTED_ACCOUNT_TYPE })
        }
        if (!this.admit(result)) return failureCallback()
        successCallback()
      },
      () => refuse(undefined, { name: 'profile load failed' })
    )
  }

  /** Tells whether the sign-in could be kept: a full phone stores nothing. */
  private admit(signIn: SignIn): boolean {
    this.data = signIn
    this.mfaData = undefined
    this.fetchInfo = { loading: false }
    try {
      migrateAuthToken(signIn.accessToken, signIn.refreshToken)
      migrateLocale(this.locale)
    } catch (error) {
      crashReports.report(error)
      this.refuse()
      return false
    }
    forgetOldSignIn()
    return true
  }

  private refuse(error?: Failure) {
    this.data = undefined
    this.mfaData = undefined
    this.fetchInfo = { loading: false, error }
    this.profile.clear()
    clearMigratedData()
    clearCookies()
  }

  /** Loads again what the service knows of the agent. */
  async getUserData(successCallback: () => void = NOOP, failureCallback: Fail = NOOP): Promise<void> {
    this.fetchInfo = { loading: true }
    await ask({
      place: [this, 'user'],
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
    // First, or the end of the shared sign-in would look like somebody else's doing.
    this.data = undefined
    clearMigratedData()
    forgetOldSignIn()
    this.startOver()
    this.mfaData = undefined
    messaging.changeUser('')
    clearCookies()
    forgetFiles()
    // What the next agent does is not told as this one's.
    void analyticsClient().userInfo.set(({ anonymousId }) => ({ anonymousId }))
    NavigationService.replace(LOGIN_STACK)
    this.appStateStore.hasListingsOnboardingTooltipShown = false
    this.appStateStore.hasListingsRedDotShown = false
  }

  protected override startOver() {
    super.startOver()
    this.fetchInfo = { loading: false }
    this.verifyOtpFetchInfo = { loading: false }
    this.resendMfaFetchInfo = { loading: false }
  }

  async resetPassword({ email }: { email: string }): Promise<void> {
    const end = (success: boolean, isUnanswered?: boolean) => {
      this.resetPasswordFetchInfo = { loading: false, loaded: true, success, isUnanswered }
    }
    this.resetPasswordFetchInfo = { loading: true, loaded: false, success: false }
    await ask({
      place: [this, 'resetPasswordFetchInfo'],
      isForAnybody: true,
      send: () => authRequests.resetPassword(this.locale, email),
      write: answer => end(answer.success === true),
      writeFailure: error => end(false, !isTurnedDown(error)),
      log: 'Error while reseting password'
    })
  }

  /** Sends a code to a mobile number that the agent wants to prove to be theirs. */
  generateOTP = (recipient: string) => logged(authRequests.sendMobileCode(this.locale, recipient))

  verifyMobileOTP = (code: string, otpId: string) => logged(authRequests.verifyMobileCode(this.locale, code, otpId))
}

async function logged<T>(request: Promise<T>): Promise<T> {
  try {
    return await request
  } catch (error) {
    logFailure('Error while sending otp', error)
    throw error
  }
}

/** An older record, which start-up would otherwise bring back. */
function forgetOldSignIn() {
  asyncStore.removeItem('data').catch(error => crashReports.report(error))
}
