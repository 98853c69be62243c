/**
 * Renders the privacy policy as a single HTML page with its styles inline. The pairs in policy
 * become a heading and a paragraph each, in array order. Texts are inserted as they stand, so a
 * "<" or "&" in them would be read as markup.
 */
const policy = [
  [
    'Chúng tôi lưu gì',
    'Số điện thoại, họ tên và những gì bạn tự đăng: bài viết, ảnh, tin nhắn, hợp đồng và hoá đơn của phòng bạn thuê hoặc cho thuê.',
  ],
  ['Để làm gì', 'Để bạn tìm được phòng, để chủ nhà và người thuê liên hệ với nhau, và để xác thực tài khoản khi bạn yêu cầu.'],
  [
    'Ai xem được',
    'Giấy tờ tuỳ thân chỉ quản trị viên duyệt xác thực xem được. Số điện thoại trong bài đăng hiển thị cho người dùng đã đăng nhập.',
  ],
  ['Quyền của bạn', 'Bạn có thể sửa hoặc yêu cầu xoá thông tin của mình bất cứ lúc nào qua mục "Liên hệ".'],
]

/** The pages of the public site that the app opens. */
export const sitePage = () => `<!doctype html>
<html lang="vi"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Chính sách bảo mật</title>
<style>body{font:16px/1.5 system-ui,sans-serif;margin:24px auto;max-width:640px;padding:0 16px;color:#222}h1{font-size:22px}h2{font-size:18px;color:#ff5722}</style>
<h1>Chính sách bảo mật</h1>
${policy.map(([title, text]) => `<h2>${title}</h2><p>${text}</p>`).join('\n')}
</html>`
