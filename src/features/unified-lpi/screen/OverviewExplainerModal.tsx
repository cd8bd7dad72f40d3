import { ContentSheet } from '@vimble/bottom-sheet/ContentSheet'
import type { Glyph } from '@vimble/icon/Glyph'
import { BubbleMessageAnnotationExclamationMarkAlertTooltipOutline } from '@vimble/icons/BubbleMessageAnnotationExclamationMarkAlertTooltipOutline'
import { MegaphoneLoudSpeakPromoteOutline } from '@vimble/icons/MegaphoneLoudSpeakPromoteOutline'
import { RocketStartupLaunchOutline } from '@vimble/icons/RocketStartupLaunchOutline'
import { SearchMagnifyingGlassOutline } from '@vimble/icons/SearchMagnifyingGlassOutline'
import { ShowEyeSeeRevealLookVisibleOutline } from '@vimble/icons/ShowEyeSeeRevealLookVisibleOutline'
import { Icon, Text } from '@vimble/packages/insights'
import { Modal } from '@vimble/packages/insights/Modal'
import { useAtom } from 'jotai'
import { type ReactElement, useId } from 'react'
import { StyleSheet, View } from 'react-native'
import { showOverviewExplainerAtom } from '../state/selectionAtoms'
import { useTexts } from '../texts/useTexts'

interface OverviewExplainerCardProps {
  title: string
  description: string
  icon: ReactElement
}

const explained = [
  ['impressions', SearchMagnifyingGlassOutline],
  ['views', ShowEyeSeeRevealLookVisibleOutline],
  ['leads', BubbleMessageAnnotationExclamationMarkAlertTooltipOutline],
  ['promoted', MegaphoneLoudSpeakPromoteOutline],
  ['products', RocketStartupLaunchOutline]
] as const satisfies [string, Glyph][]

const OverviewExplainerCard = ({ title, description, icon }: OverviewExplainerCardProps) => (
  <View style={styles.row}>
    {icon}
    <View style={styles.texts}>
      <Text typography="label/m">{title}</Text>
      <Text typography="body/s" color="text/active/secondary">
        {description}
      </Text>
    </View>
  </View>
)

/** Explains what impressions, views and leads are, and what the marks in the graph mean. */
export function OverviewExplainerModal() {
  const t = useTexts()
  const titleID = useId()
  const [isVisible, setVisible] = useAtom(showOverviewExplainerAtom)
  const close = () => setVisible(false)
  return (
    <ContentSheet isVisible={isVisible} titleID={titleID} scrollable testID="lpi-explainer" onDismiss={close}>
      <Modal style={styles.card}>
        <Modal.Header>
          <Modal.Header.Title nativeID={titleID}>{t('unifiedLPI.explainer.title')}</Modal.Header.Title>
          <Modal.Header.Button onPress={close} />
        </Modal.Header>
        <Modal.Body style={styles.body}>
          {explained.map(([name, icon]) => (
            <OverviewExplainerCard
              key={name}
              title={t(`unifiedLPI.explainer.${name}`)}
              description={t(`unifiedLPI.explainer.${name}_text`)}
              icon={<Icon icon={icon} width={24} height={24} color="icon/active/primary" />}
            />
          ))}
        </Modal.Body>
      </Modal>
    </ContentSheet>
  )
}

const styles = StyleSheet.create({
  card: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  body: { gap: 20 },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 2 }
})
