import { ResultLoader } from '@core/result-screens/ResultLoader'
import { Icon, Text, useVimble } from '@vimble/packages/listing-creation'
import { BadgeSmall } from '@vimble/packages/listing-creation/Badge'
import { Button } from '@vimble/packages/listing-creation/Button'
import { useAtomValue, useSetAtom } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { currentUserAtom } from '../../../flow/accountAtoms'
import { useTexts } from '../../../texts/useTexts'
import { packageNameOf } from '../../packageNameOf'
import { creditText } from '../creditTexts'
import { getAppMarketplaceOrder, marketplaceDisplays } from '../marketplaces'
import { type PlatformPostingOption, platformPostingOptionsAtom } from '../optionAtoms'
import { loadPlatformPostingActionAtom, offeringsAtom, validatePlatformPostingResultAtom } from '../productAtoms'
import { blockReasonAtom, isUniversalCreditAtom, selectedPlatformsAtom } from '../selectionAtoms'
import { isTemporary } from '../serverErrorMap'
import { CheckboxCard } from './CheckboxCard'

const notApplicable = 'platform_posting_not_applicable'

function MarketplaceInfo({ option }: { option: PlatformPostingOption }) {
  const t = useTexts()
  const { spacing } = useVimble()
  const { titleKey, productCost, creditTypeKey, descriptionIcon, error, isActive } = option
  const badge = error === notApplicable ? ({ type: 'secondary', textKey: notApplicable } as const) : option.badge
  return (
    <CheckboxCard.Info>
      <CheckboxCard.Info.Title>{t(titleKey)}</CheckboxCard.Info.Title>
      {productCost && creditTypeKey && descriptionIcon && error !== notApplicable && !isActive ? (
        <CheckboxCard.Info.Description>
          <Icon icon={descriptionIcon} width={16} height={16} />
          <Text typography="body/s" style={{ marginLeft: spacing('x1') }}>
            {creditText(t, productCost, creditTypeKey)}
          </Text>
        </CheckboxCard.Info.Description>
      ) : null}
      {badge && (
        <CheckboxCard.Info.Badge style={{ marginTop: spacing('x2') }}>
          <BadgeSmall {...badge}>
            <BadgeSmall.Text>{t(badge.textKey)}</BadgeSmall.Text>
          </BadgeSmall>
        </CheckboxCard.Info.Badge>
      )}
    </CheckboxCard.Info>
  )
}

function Marketplace({ option }: { option: PlatformPostingOption }) {
  const t = useTexts()
  const marginBottom = useVimble().spacing('x3')
  const isSelected = useAtomValue(selectedPlatformsAtom).includes(option.id)
  const select = useSetAtom(selectedPlatformsAtom)
  // Universal credits always pay for both marketplaces, whatever the agent has selected before.
  const isFixed = useAtomValue(isUniversalCreditAtom)
  const packageName = packageNameOf(useAtomValue(currentUserAtom))
  const load = useSetAtom(loadPlatformPostingActionAtom)
  const isLoading = useAtomValue(validatePlatformPostingResultAtom)?.status === 'loading'
  const { id, titleKey, logo, iconColor, error, isDisabled, isInsufficientBalance } = option

  const toggleOption = () =>
    select(selected => (selected.includes(id) ? selected.filter(other => other !== id) : [...selected, id]))
  return (
    <View style={{ marginBottom }}>
      <CheckboxCard
        checked={isFixed ? !error : isSelected}
        disabled={isDisabled || isFixed}
        onCheckedChange={toggleOption}
        aria-label={t(titleKey)}
        testID={`test-marketplace-${id}`}
      >
        <CheckboxCard.Image icon={logo} bgColor={iconColor} />
        <MarketplaceInfo option={option} />
      </CheckboxCard>
      {error && error !== notApplicable && !isInsufficientBalance ? (
        <Text typography="body/xs" color="text/error/primary">
          {t(error, { packageName })}
        </Text>
      ) : null}
      {isTemporary(error) && (
        <Button type="link" disabled={isLoading} onPress={load} style={styles.retry}>
          <Button.Text>{t('try_again')}</Button.Text>
        </Button>
      )}
    </View>
  )
}

function BlockReason() {
  const t = useTexts()
  const reason = useAtomValue(blockReasonAtom)
  if (!reason) return null
  const [own, other] = getAppMarketplaceOrder().map(brand => t(marketplaceDisplays[brand].titleKey))
  return (
    <Text typography="body/xs" color="text/error/primary" role="alert">
      {t(reason, { own, other })}
    </Text>
  )
}

/** The marketplaces to post on, each with its price. */
export function Marketplaces() {
  const t = useTexts()
  const { spacing } = useVimble()
  const options = useAtomValue(platformPostingOptionsAtom)
  const load = useSetAtom(loadPlatformPostingActionAtom)
  return (
    <View style={{ gap: spacing('x4') }}>
      <View style={{ gap: spacing('x1') }}>
        <Text typography="title/s" role="heading">
          {t('platform_posting_heading')}
        </Text>
        <Text typography="body/s" color="text/active/secondary">
          {t('platform_posting_description')}
        </Text>
      </View>
      <ResultLoader atom={offeringsAtom} onRetry={load}>
        <View>
          {options.map(option => (
            <Marketplace key={option.id} option={option} />
          ))}
          <BlockReason />
        </View>
      </ResultLoader>
    </View>
  )
}

const styles = StyleSheet.create({ retry: { alignSelf: 'flex-start', paddingHorizontal: 0 } })
