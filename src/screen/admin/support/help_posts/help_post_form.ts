/*
 * Flattens a help post and its category into one editable form, and lets the category be changed
 * through a picker.
 */
import { runInAction } from 'mobx'
import { HelpPostRequest } from '~/data/remote/response_request/admin'
import { Navigator } from '~/kit/navigator/navigator'
import type { HelpPostData } from '~/model/help_post'
import { ChooseCategoryScreen } from '../screens'

export interface HelpPostForm extends HelpPostRequest {
  categoryName: string
}

/** What an administrator writes of a help post; the back-end takes it in another shape than it gives. */
export function helpPostForm({ helpPost, categoryHelpPost }: Partial<HelpPostData> = {}): HelpPostForm {
  // The defaults replace undefined, so a missing post gives four nulls.
  const { title = null, imageUrl = null, summary = null, content = null } = helpPost ?? {}
  const request = HelpPostRequest({ categoryHelpPostId: categoryHelpPost?.id, title, imageUrl, summary, content })
  return { ...request, categoryName: categoryHelpPost?.title ?? '' }
}

export async function chooseCategory(form: HelpPostForm) {
  // Leaving the picker without a result falls back to an empty array, so category is undefined and
  // the form stays untouched.
  const [category] = (await Navigator.push(ChooseCategoryScreen, { chosen: { id: form.categoryHelpPostId } })) ?? []
  // The id and name change in one action, so observers don't see a new id beside an old name.
  if (category && category.id !== form.categoryHelpPostId)
    runInAction(() => Object.assign(form, { categoryHelpPostId: category.id, categoryName: category.title ?? '' }))
}
