import { makeAutoObservable, runInAction } from 'mobx'
import { HelpPostRequest } from '~/data/remote/response_request/admin'
import { Navigator } from '~/kit/navigator/navigator'
import type { HelpPostData } from '~/model/help_post'
import { ChooseCategoryScreen } from '../screens'

/** What an administrator writes of a help post; the back-end takes it in another shape than it gives. */
export class HelpPostForm {
  readonly request: HelpPostRequest
  categoryName: string

  constructor({ helpPost, categoryHelpPost }: Partial<HelpPostData> = {}) {
    const { title = null, imageUrl = null, summary = null, content = null } = helpPost ?? {}
    this.request = HelpPostRequest({ categoryHelpPostId: categoryHelpPost?.id, title, imageUrl, summary, content })
    this.categoryName = categoryHelpPost?.title ?? ''
    makeAutoObservable(this, {}, { autoBind: true })
  }

  async chooseCategory() {
    const chosen = await Navigator.push(ChooseCategoryScreen, { chosen: { id: this.request.categoryHelpPostId } })
    const category = chosen?.[0]
    if (!category) return
    runInAction(() => {
      this.request.categoryHelpPostId = category.id
      this.categoryName = category.title ?? ''
    })
  }
}
