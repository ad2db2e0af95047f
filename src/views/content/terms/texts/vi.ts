/** The terms of use in Vietnamese, for the same two names as the English ones. */
export function termsTextVi(termsSelector?: unknown): string {
  // The comparison is strict, so just the exact string 'Velmora' gives the app's own terms. Any
  // other value, such as undefined or 'velmora', falls through to the terms for the whole
  // ecosystem. The order within each pair matters: the first entry is a longer phrase with its own
  // description, made to follow "sử dụng" in the opening sentence and used nowhere else. The
  // second is the short name that the rest of the text repeats. With 'Velmora', section 1 opens
  // with "Velmora, một ứng dụng thuộc hệ sinh thái Quandrel" and then speaks of plain "Velmora".
  const [introduction, name] =
    termsSelector === 'Velmora'
      ? ['Velmora, một ứng dụng thuộc hệ sinh thái Quandrel', 'Velmora']
      : ['các ứng dụng và dịch vụ thuộc hệ sinh thái Quandrel', 'Quandrel'];

  // A fragment of HTML without a surrounding page. The selector itself is never inserted, just one
  // of the fixed strings above. The section numbers are typed by hand, so a section added in the
  // middle means renumbering the later headings. Some rules stand in the English whitepaper as
  // well and have to change together with it: the minimum age of 12, one account per person, no
  // check-in once the score is 0, and no exchange from cKova back to sKova. The name of the coin's
  // ecosystem in sections 1 and 5 is written out, so it stays the same for both selectors.
  return `
<h2>1. Phạm vi của điều khoản này</h2>
<p>Điều khoản này áp dụng khi bạn sử dụng ${introduction}. Đây là thỏa thuận giữa bạn và đội ngũ Quandrel (“chúng tôi”). Khi nhấn Đồng ý và tạo tài khoản, bạn chấp nhận điều khoản này. Nếu không đồng ý, vui lòng không sử dụng ${name}.</p>
<p>Một số chức năng có quy định riêng, được hiển thị ngay tại nơi bạn sử dụng. Nếu quy định đó khác với điều khoản này, chức năng ấy sẽ theo quy định riêng.</p>

<h2>2. Ai có thể sử dụng ${name}</h2>
<ul>
<li>Bạn phải từ 12 tuổi trở lên. Nếu pháp luật nước bạn coi bạn là người chưa thành niên, bạn cần được cha mẹ hoặc người giám hộ cho phép.</li>
<li>Mỗi người chỉ được có một tài khoản.</li>
<li>Thông tin bạn cung cấp về bản thân phải đúng sự thật. Một số thông tin không thể thay đổi sau khi đăng ký.</li>
</ul>

<h2>3. ID, mật khẩu và khóa cá nhân của bạn</h2>
<p>Tài khoản của bạn trên ${name} gồm một ID, một mật khẩu và một cặp khóa được tạo trên điện thoại của bạn. Hãy giữ kín mật khẩu và khóa cá nhân: ai có chúng đều có thể sử dụng tài khoản và tài sản của bạn.</p>
<p><b>Khóa cá nhân không được lưu trên máy chủ của chúng tôi. Nếu bạn làm mất, chúng tôi không thể khôi phục.</b> Vui lòng sao lưu tệp khóa do ${name} tạo ra và giữ bản sao ở ngoài điện thoại. Bạn có thể yêu cầu tạo khóa mới. Việc này có thể mất phí, và khóa cũ sẽ không dùng được nữa.</p>
<p>Nếu bạn nghĩ có người khác đang dùng tài khoản của mình, hãy đặt lại mật khẩu qua email ngay và viết thư cho chúng tôi.</p>

<h2>4. Điểm danh</h2>
<p>${name} tính một ngày chuyên cần khi bạn điểm danh. Những ngày không điểm danh sẽ làm giảm điểm chuyên cần. Nếu điểm về 0, ${name} không nhận điểm danh nữa. Điểm này cũng quyết định bạn có thể chuyển bao nhiêu trong một năm.</p>

<h2>5. KOVA và ví của bạn</h2>
<p>KOVA là đồng coin của hệ sinh thái Quandrel. Ví trong ${name} hiển thị KOVA dưới nhiều loại tài sản, mỗi loại có công dụng riêng.</p>
<ul>
<li>KOVA và các loại tài sản của nó không phải là tiền, chứng khoán, trái phiếu hay tài sản bảo đảm. Chúng tôi không bảo đảm rằng chúng có giá trị hoặc giữ được giá trị, và chúng tôi không mua lại chúng.</li>
<li>Phí, hạn mức và số lượng được hiển thị trước khi bạn xác nhận. Phí không được hoàn lại.</li>
<li><b>Giao dịch chuyển, quy đổi hoặc yêu cầu Tokenizing không thể hủy.</b> Tokenizing gửi cKova dưới dạng token đến ví bên ngoài ứng dụng. Các loại khác phải đổi sang cKova trước, và cKova không đổi ngược lại thành sKova. Vui lòng kiểm tra ID người nhận hoặc địa chỉ ví trước khi xác nhận. Chúng tôi không thể trả lại những gì đã gửi nhầm chỗ.</li>
<li>Ví bên ngoài không thuộc về ${name}. Ở đó áp dụng điều khoản và phí của nhà cung cấp ví, và chúng tôi không chịu trách nhiệm về ví đó.</li>
</ul>
<p>Bạn tự chịu trách nhiệm về thuế đối với những gì bạn nhận hoặc bán qua ${name}.</p>

<h2>6. Trò chơi</h2>
<p>Nhân vật, vật phẩm, công trình, lượt quay và thứ hạng trong ${name} chỉ tồn tại trong trò chơi. Bạn có thể sử dụng chúng ở đó, nhưng bạn không sở hữu chúng và không thể đổi chúng thành tiền. Hộp, lượt quay và trận đấu cho kết quả ngẫu nhiên. Những gì bạn đã chi cho chúng không được hoàn lại, dù kết quả ra sao.</p>
<p>Chúng tôi có thể thay đổi trò chơi, vật phẩm và giá cả để ${name} luôn công bằng và hoạt động tốt.</p>

<h2>7. Đất</h2>
<p>Đất mà ${name} cung cấp là một phần của một ô trên bản đồ Orbisfeld. Nó không cho bạn quyền gì đối với đất thật, công trình hay bất cứ thứ gì khác tại nơi đó. Giao dịch mua không thể thay đổi sau khi bạn đã xác nhận.</p>

<h2>8. Xác minh danh tính</h2>
<p>Trước khi có thể dùng mọi chức năng của ${name}, bạn phải xác minh danh tính (KYC). Nhờ đó bạn mở được đất, điểm danh hằng ngày và Trelping, tính năng đổi những gì bạn kiếm theo giờ thành sKova. Để làm việc này, ${name} yêu cầu ảnh của bạn và ảnh giấy tờ tùy thân của bạn. Vui lòng chỉ dùng giấy tờ của chính mình và làm theo các bước trên màn hình. Chúng tôi có thể từ chối đơn, yêu cầu ảnh mới hoặc xác minh lại bạn sau này. Việc xác minh lại có thể mất phí, và mức phí được hiển thị trước khi bạn đồng ý.</p>

<h2>9. Phần thưởng, quảng cáo và lời mời</h2>
<p>${name} có thể thưởng cho bạn khi bạn điểm danh, xem quảng cáo, hoàn thành nhiệm vụ của đối tác hoặc mời người khác. Phần thưởng có thể thay đổi hoặc kết thúc, và không có ở mọi quốc gia. Khi đối tác là bên quyết định bạn có được thưởng hay không, ${name} không thể trao thưởng nếu đối tác chưa xác nhận. Bạn chỉ nên mời những người muốn được mời.</p>

<h2>10. Những điều không được phép</h2>
<p>Khi sử dụng ${name}, bạn không được:</p>
<ul>
<li>dùng danh tính của người khác, hoặc có nhiều hơn một tài khoản;</li>
<li>bán, cho thuê hoặc cho mượn tài khoản của bạn;</li>
<li>dùng phần mềm hỗ trợ, phiên bản ứng dụng đã bị sửa đổi, đồng hồ sai giờ hoặc lỗi của ứng dụng để trục lợi;</li>
<li>tấn công hoặc làm quá tải dịch vụ của chúng tôi, hoặc tìm cách truy cập dữ liệu của người khác;</li>
<li>lừa gạt, đe dọa hoặc quấy rối người khác, hoặc vi phạm pháp luật.</li>
</ul>
<p>Nếu bạn vi phạm, chúng tôi có thể thu hồi những gì bạn đã có được từ đó, hạn chế việc bạn sử dụng ${name} hoặc đóng tài khoản của bạn. Bạn có thể viết thư cho chúng tôi nếu cho rằng đó là nhầm lẫn.</p>

<h2>11. Dữ liệu của bạn</h2>
<p>Để vận hành tài khoản của bạn, ${name} xử lý ID, địa chỉ email, khóa công khai, những gì bạn nhập trong hồ sơ, cùng dữ liệu về điểm danh, tài sản và trò chơi của bạn. Ngoài ra:</p>
<ul>
<li>Ảnh xác minh chỉ dùng để xác minh bạn là ai.</li>
<li>Số điện thoại đã xác minh được lưu bằng mã hóa một chiều và chỉ dùng để phát hiện tài khoản trùng lặp.</li>
<li>Vị trí gần đúng của bạn chỉ dùng để mở bản đồ đất ở gần bạn. Một dịch vụ bên ngoài xác định vị trí này từ địa chỉ internet của bạn.</li>
<li>Thông báo được gửi đến điện thoại của bạn. Bạn có thể tắt thông báo trong phần cài đặt.</li>
</ul>
<p>Những người dùng khác của ${name} có thể thấy ID của bạn, vị trí của bạn trên bảng xếp hạng và các giao dịch chuyển giữa bạn và họ. Người giới thiệu, tức người đã mời bạn, còn thấy tài khoản của bạn có đang hoạt động và đã xác minh hay chưa. Chúng tôi không bán dữ liệu của bạn. Bạn có thể hỏi chúng tôi đang lưu những gì về bạn và yêu cầu sửa lại cho đúng.</p>

<h2>12. Cập nhật và gián đoạn</h2>
<p>${name} cần kết nối internet và một chiếc điện thoại có đồng hồ đúng giờ. Chúng tôi có thể yêu cầu bạn cài bản cập nhật trước khi tiếp tục. Dịch vụ có thể gián đoạn do bảo trì hoặc sự cố, và chúng tôi không thể hứa rằng dịch vụ luôn sẵn sàng.</p>

<h2>13. Trách nhiệm của chúng tôi</h2>
<p>Chúng tôi cung cấp ${name} một cách cẩn thận, nhưng theo đúng hiện trạng. Chúng tôi không chịu trách nhiệm về thiệt hại do mật khẩu hoặc khóa cá nhân bị mất hay bị chia sẻ, do thông tin sai mà bạn đã xác nhận, do giao dịch giữa người dùng với nhau, hoặc do dịch vụ của bên khác mà ${name} dẫn đến. Không nội dung nào trong điều khoản này hạn chế những quyền không thể từ bỏ mà pháp luật nước bạn dành cho bạn, hay trách nhiệm của chúng tôi khi cố ý hoặc sơ suất nghiêm trọng.</p>

<h2>14. Xóa tài khoản</h2>
<p>Bạn có thể xóa tài khoản của mình trong ${name}. Khi đó, tài khoản bị xóa vĩnh viễn cùng với tài sản, vật phẩm và đất của bạn, và không thể khôi phục bất cứ thứ gì. Vui lòng chuyển những gì bạn muốn giữ trước khi xóa. Chúng tôi chỉ giữ lại những gì pháp luật yêu cầu và lịch sử các giao dịch chuyển có liên quan đến người khác.</p>

<h2>15. Thay đổi điều khoản</h2>
<p>Chúng tôi có thể thay đổi điều khoản này khi ${name} hoặc pháp luật thay đổi. Điều khoản mới được hiển thị trong ứng dụng. Nếu không đồng ý, bạn có thể xóa tài khoản của mình. Nếu một quy định nào đó không có hiệu lực, các quy định còn lại vẫn được áp dụng.</p>

<h2>16. Liên hệ</h2>
<p>Bạn có câu hỏi về ${name} hoặc điều khoản này? Hãy viết thư đến <a href="mailto:help@velmora.example">help@velmora.example</a>.</p>
`;
}
