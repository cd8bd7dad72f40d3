import { injectViewId } from '@platform/react/injectViewId'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { Image } from 'expo-image'
import { StyleSheet } from 'react-native'
import { lexmireTeaser } from '../../kit/images/lexmire'
import { useThrottle } from '../../kit/press/useThrottle'
import { createUrlSearchParamsString, selectPackagesSearchParams } from './sign-in/searchParams'
import { LxsSegmentActions, useLXSSegment } from './sign-in/useLXSSegment'
import { useOpenLinkWithToken } from './sign-in/useOpenLinkWithToken'

export const TEASER = {
  id: 1,
  title: 'Choose a Lexmire Package that Meets Your Needs!',
  thumbnailUrl: lexmireTeaser,
  description:
    'Explore our tailored packages, offering comprehensive market data, advanced analytics, and expert insights designed to meet your individual needs.',
  linkText: 'View Our Packages'
}

/** Invites the agent to choose a subscription package for Lexmire. */
export function Teaser() {
  const { spacing, borderRadius } = useVimble()
  const { LXSSegmentEvent } = useLXSSegment()
  const { openLinkWithToken } = useOpenLinkWithToken()
  const throttle = useThrottle()
  const open = () => {
    LXSSegmentEvent(LxsSegmentActions.HeadToPackageSelection)
    openLinkWithToken(`/select-package?${createUrlSearchParamsString(selectPackagesSearchParams)}`)
  }
  return (
    <Surface
      {...injectViewId('lexmire-teaser')}
      borderRadius="medium"
      backgroundColor="fill/neutral/primary"
      style={{ margin: spacing('x4'), padding: spacing('x3'), gap: spacing('x2') }}
    >
      <Image
        source={TEASER.thumbnailUrl}
        contentFit="cover"
        aria-hidden
        style={[styles.picture, { borderRadius: borderRadius('small') }]}
      />
      <Text typography="label/m">{TEASER.title}</Text>
      <Text typography="body/xs">{TEASER.description}</Text>
      <Button type="secondary" onPress={() => throttle(open)} style={styles.button}>
        <Button.Text>{TEASER.linkText}</Button.Text>
      </Button>
    </Surface>
  )
}

const styles = StyleSheet.create({ picture: { width: '100%', height: 140 }, button: { alignSelf: 'flex-start' } })
