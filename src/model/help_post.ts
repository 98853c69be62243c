/*
 * Maps a help post, and the pairing of one with its category.
 */
import { CategoryHelpPost } from './category_help_post'
import { any, date, int, named, type Of, record, text } from './record'

export const HelpPost = record({
  id: int,
  title: text,
  imageUrl: text,
  summary: text,
  content: text,
  isShow: any,
  countView: int,
  createdAt: date,
  updatedAt: date,
})
export interface HelpPost extends Of<typeof HelpPost> {}

/**
 * Both nested keys are capitalised on the wire, so named replaces the derived key in both
 * directions; helpPost would otherwise travel as help_post.
 */
export const HelpPostData = record({
  id: int,
  createdAt: date,
  updatedAt: date,
  helpPost: named('HelpPost', HelpPost),
  categoryHelpPost: named('CategoryHelpPost', CategoryHelpPost),
})
export interface HelpPostData extends Of<typeof HelpPostData> {}
