import { clearMigratedData, migrateAuthToken, migrateLocale } from '@feature/listing-creation/hostBridge'
import { analyticsClient } from '@platform/analytics'
import { asyncStore } from '@platform/asyncStore'
import { clearCookies } from '@platform/cookies'
import { crashReports } from '@platform/crashReports'
import { action, makeObservable, observable } from 'mobx'
import { NOOP } from '../../base/constants/common'
import { NO_INTERNET_ERROR } from '../../base/constants/network'
import { LOGIN_STACK } from '../../base/constants/screenNames'
import { logFailure } from '../../base/logging/logFailure'
import { NavigationService } from '../../base/navigation/NavigationService'
import type { AppState } from '../AppState'
import { change } from '../change'
import type { Profile } from '../Profile'
import { isSupportedAccount, UNSUPPORTED_ACCOUNT_TYPE, USER_IS_NOT_AN_AGENT, UserRole } from './accounts'
import { failureOf, isCodeRequired, isTurnedDown, signInOf } from './answers'
import { authRequests } from './authRequests'
import { codeChannels } from './codeChannels'
import { Session } from './Session'
import type { Credentials, Failure, MfaData, MfaMode, SignIn } from './types'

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
    const isCurrent = this.follow()
    this.fetchInfo = { loading: true }
    const repeat = () => void this.login(credentials, successCallback, failureCallback)
    let answer: SignIn | MfaData
    try {
      answer = await authRequests.login(this.locale, credentials, repeat)
      if (!isCodeRequired(answer)) answer = signInOf(answer)
    } catch (error) {
      if (!isCurrent()) return
      const failure = failureOf(error)
      change<Auth>(this, { fetchInfo: { loading: false, error: failure } })
      // The snackbar offers the sign-in again; there is nothing for the screen to tell.
      if (error === NO_INTERNET_ERROR) logFailure('Error while login', error, { evenOffline: true })
      // What a broken service says is not meant for agents.
      else failureCallback(isTurnedDown(error) ? failure : undefined)
      return
    }
    if (!isCurrent()) return
    if (isCodeRequired(answer)) {
      const [channel] = codeChannels(answer)
      change<Auth>(this, {
        mfaData: { ...answer, sent: channel && { [channel]: Date.now() } },
        fetchInfo: { loading: false }
      })
      successCallback(true)
    } else {
      await this.postAuthSuccess({ result: answer, successCallback, failureCallback })
    }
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
    const isCurrent = this.follow()
    const end = (success: boolean) => change<Auth>(this, { verifyOtpFetchInfo: { loading: false, success } })
    this.verifyOtpFetchInfo = { loading: true }
    this.isAccessTokenExpired = false
    let result: SignIn
    try {
      result = signInOf(await authRequests.verifyCode(this.locale, this.mfaData?.errors[0][mfaType]?.token, otp))
    } catch (error) {
      if (!isCurrent()) return
      failureCallback(failureOf(error))
      end(false)
      logFailure('Error while verifyOtp', error)
      return
    }
    if (!isCurrent()) return
    await this.postAuthSuccess({
      result,
      successCallback: () => {
        successCallback()
        end(true)
      },
      failureCallback: failure => {
        postAuthErrorCallback(failure)
        end(false)
      }
    })
  }

  async resendMfa(mfaType: MfaMode): Promise<void> {
    const isCurrent = this.follow()
    this.resendMfaFetchInfo = { loading: true }
    let success = true
    let failure: Failure | undefined
    try {
      await authRequests.resendCode(this.locale, this.mfaData?.errors[0][mfaType]?.token)
    } catch (error) {
      success = false
      if (isTurnedDown(error)) failure = failureOf(error)
      logFailure('Error while resendMfa', error)
    }
    if (!isCurrent()) return
    const { mfaData } = this
    change<Auth>(this, {
      resendMfaFetchInfo: { loading: false, success, error: failure },
      mfaData: success && mfaData ? { ...mfaData, sent: { ...mfaData.sent, [mfaType]: Date.now() } } : mfaData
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
    if (!user?.roles?.includes(UserRole.Agent)) {
      this.refuse()
      return failureCallback({ name: USER_IS_NOT_AN_AGENT })
    }
    const isCurrent = this.follow()
    const isLoaded = await this.profile.fetchProfile({ agentId: user.agentId, accessToken })
    if (!isCurrent()) return
    if (!isLoaded) {
      this.refuse({ name: 'profile load failed' })
      return failureCallback()
    }
    if (!isSupportedAccount(this.profile.profileData.webUser?.accountRule)) {
      const failure = { name: UNSUPPORTED_ACCOUNT_TYPE }
      this.refuse(failure)
      return failureCallback(failure)
    }
    this.admit(result)
    successCallback()
  }

  private admit(signIn: SignIn) {
    this.data = signIn
    this.mfaData = undefined
    this.fetchInfo = { loading: false }
    migrateAuthToken(signIn.accessToken, signIn.refreshToken)
    migrateLocale(this.locale)
    forgetOldSignIn()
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
    const isCurrent = this.follow()
    this.fetchInfo = { loading: true }
    try {
      const user = await authRequests.user(this.locale)
      if (!isCurrent()) return
      change<Auth>(this, {
        data: this.data && { ...this.data, user: { ...this.data.user, ...user } },
        fetchInfo: { loading: false }
      })
    } catch (error) {
      if (!isCurrent()) return
      change<Auth>(this, { fetchInfo: { loading: false, error: failureOf(error) } })
      return failureCallback(failureOf(error))
    }
    successCallback()
  }

  logout(): void {
    clearMigratedData()
    forgetOldSignIn()
    this.startOver()
    this.data = undefined
    this.mfaData = undefined
    clearCookies()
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
    this.resetPasswordFetchInfo = { loading: true, loaded: false, success: false }
    let success = false
    let isUnanswered: boolean | undefined
    try {
      success = (await authRequests.resetPassword(this.locale, email)).success === true
    } catch (error) {
      isUnanswered = !isTurnedDown(error)
      logFailure('Error while reseting password', error)
    }
    change<Auth>(this, { resetPasswordFetchInfo: { loading: false, loaded: true, success, isUnanswered } })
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
