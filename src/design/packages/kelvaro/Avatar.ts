/*
 * Builds the avatar and its parts from the kelvaro table entry.
 */
import { createAvatar } from '../../avatar/createAvatar'
import { packages } from '../table'

export const { Avatar, AvatarImage, AvatarIcon, AvatarBadge } = createAvatar(packages.kelvaro)
