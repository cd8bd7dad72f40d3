import { serviceAddress, settings } from '@platform/build/settings'
import { VimbleImage } from '@vimble/image/VimbleImage'
import { Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import { StyleSheet, View } from 'react-native'
import { VimbleBottomModalWrapper } from '../parts/VimbleBottomModalWrapper'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'

const illustrationUrl = settings.sellerPitchIllustration || `${serviceAddress('pictures')}/seller-pitch/learn-more.svg`

const blocks = [
  {
    title: 'sell_with_me_how_this_works_title',
    bullets: ['sell_with_me_how_this_works_1', 'sell_with_me_how_this_works_2', 'sell_with_me_how_this_works_3']
  },
  {
    title: 'sell_with_me_how_to_maximise_title',
    bullets: ['sell_with_me_how_to_maximise_1', 'sell_with_me_how_to_maximise_2']
  }
] as const

export function SellerPitchLearnMoreModal({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  return (
    <VimbleBottomModalWrapper
      isVisible={isVisible}
      id="seller-pitch-learn-more"
      title={t('sell_with_me_learn_more_title')}
      onClosePress={onClose}
    >
      <View style={{ gap: spacing('x6'), paddingBottom: spacing('x4') }}>
        <VimbleImage src={illustrationUrl} alt={t('sell_with_me_drawing')} aspectRatio="4:3" objectFit="contain" />
        {blocks.map(({ title, bullets }) => (
          <View key={title} style={{ gap: spacing('x4') }}>
            <Text typography="label/m" role="heading">
              {t(title)}
            </Text>
            <View style={{ gap: spacing('x2') }}>
              {bullets.map(bullet => (
                <View key={bullet} style={[styles.bullet, { gap: spacing('x2') }]}>
                  <Surface backgroundColor="fill/static/secondary" borderRadius="full" style={styles.dot} />
                  <Text typography="body/s" color="text/active/secondary" style={styles.texts}>
                    {t(bullet)}
                  </Text>
                </View>
              ))}
            </View>
          </View>
        ))}
      </View>
    </VimbleBottomModalWrapper>
  )
}

const styles = StyleSheet.create({
  bullet: { flexDirection: 'row' },
  dot: { width: 4, height: 4, marginTop: 10 },
  texts: { flex: 1 }
})
