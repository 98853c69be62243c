/*
 * Shapes the help post that is sent, and the pages of help posts, their categories and
 * `Decentralization` that are read. These pages are loose: a next page given as the number 2 reads
 * as '2'.
 */
import { CategoryHelpPost } from '~/model/category_help_post'
import { Decentralization } from '~/model/decentralization'
import { HelpPostData } from '~/model/help_post'
import { any, int, type Of, record, text } from '~/model/record'
import { loosePageOf } from '../reply'

export const HelpPostRequest = record({
  categoryHelpPostId: int,
  title: text,
  imageUrl: text,
  published: any,
  summary: text,
  content: text,
  isShow: any,
})
export interface HelpPostRequest extends Of<typeof HelpPostRequest> {}

export const AllAdminCategoryHelpPostRes = loosePageOf(CategoryHelpPost)
export const AllHelpPostRes = loosePageOf(HelpPostData)
export const AllDecentralizationRes = loosePageOf(Decentralization)
