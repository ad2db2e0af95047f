import type { FaqList } from '../faqList';

export const vi: FaqList = [
  {
    _id: 'velmora',
    title: 'Velmora là gì?',
    content:
      '<p>Đó là một trò chơi với nhân vật của riêng bạn, và quanh trò chơi là cả một ứng dụng: ví Kova, bản đồ để bạn sở hữu đất, và phần thưởng khi mời bạn bè. Velmora thuộc hệ sinh thái Quandrel.</p>',
  },
  {
    _id: 'earning',
    title: 'Làm thế nào để kiếm Kova?',
    content:
      '<p>Bạn nhận Kova theo từng giờ, kể cả khi không mở ứng dụng: 0.3ϟ cho chính bạn và 0.2ϟ cho mỗi người bạn tham gia qua lời mời của bạn, khi cả hai đã xác minh danh tính. Trelping sẽ đưa số Kova đó vào ví.</p>',
  },
  {
    _id: 'trelping',
    title: 'Trelping là gì?',
    content:
      '<p>Trelping đổi số Kova bạn kiếm được theo giờ thành sKova để bạn sử dụng. Hãy mở <b>Trelping</b> trong ví và gửi yêu cầu.</p><p>Mỗi tuần bạn được yêu cầu một lần. Nếu yêu cầu không thành công, bạn có thể gửi lại vào ngày hôm sau và không mất gì cả. Bạn cần xác minh danh tính trước.</p>',
  },
  {
    _id: 'kinds',
    title: 'Vì sao có nhiều loại Kova như vậy?',
    content:
      '<p>Mỗi loại có nguồn gốc hoặc công dụng riêng:</p><ul><li><b>sKova</b>: nhận từ Trelping, có thể gửi cho người khác.</li><li><b>aKova</b>: thưởng khi xem quảng cáo.</li><li><b>cKova</b>: dùng trên toàn nền tảng; gửi và token hóa được, và đất của bạn cũng mang lại.</li><li><b>gKova</b>: dùng trong trò chơi.</li><li><b>lKova</b>: dùng cho đất.</li><li><b>rKova</b>: phần thưởng từ đội ngũ của chúng tôi.</li></ul><p>Nhiều loại có thể đổi qua lại với nhau.</p>',
  },
  {
    _id: 'sending',
    title: 'Làm sao để gửi Kova cho bạn bè?',
    content:
      '<p>Mở <b>sKova</b> hoặc <b>cKova</b> trong ví, nhập ID của người nhận và số lượng, rồi xác nhận bằng mật khẩu. Mỗi lần gửi mất phí 1ϟ.</p><p><b>Giao dịch đã gửi thì không thể hủy</b>, vì vậy hãy kiểm tra kỹ ID trước khi xác nhận.</p><p>Chỉ người đã xác minh danh tính mới nhận được sKova. Còn cKova thì bạn gửi cho ai cũng được.</p>',
  },
  {
    _id: 'exchange',
    title: 'Tôi có thể đổi loại Kova này sang loại khác không?',
    content:
      '<p>Có, với <b>Exchange</b> trong ví. Khi bạn chọn loại muốn đổi, danh sách bên cạnh sẽ cho biết bạn có thể nhận loại nào. Phí được hiển thị trước khi bạn xác nhận.</p><p>Nếu chưa xác minh danh tính, bạn có thể đổi gKova, cKova và Zibu.</p>',
  },
  {
    _id: 'tokenizing',
    title: 'Làm sao để chuyển Kova sang ví bên ngoài ứng dụng?',
    content:
      '<p>Dùng <b>Tokenizing</b> trong ví. Việc này dùng cKova, nên hãy đổi các loại khác sang cKova trước. cKova không đổi ngược lại thành sKova được.</p><p>Nhập địa chỉ ví bên ngoài và chờ đến khi địa chỉ được đăng ký. Sau đó chọn số lượng là bội số của 100ϟ, tối đa 1,000ϟ mỗi ngày. Phí là 3%.</p><p>Hãy kiểm tra địa chỉ thật kỹ. Không ai lấy lại được số đã chuyển nhầm.</p>',
  },
  {
    _id: 'attendance',
    title: 'Vì sao nên điểm danh mỗi ngày?',
    content:
      '<p>Điểm chuyên cần bắt đầu từ 100 ở lần điểm danh đầu tiên. Sau đó, mỗi ngày bạn nhấn con dấu ở trang điểm danh, điểm tăng ít nhất 2. Điểm càng cao, số sKova bạn được gửi trong một năm càng nhiều: 500,000ϟ khi điểm dưới 300, và 700,000ϟ từ 300 điểm trở lên. Nếu điểm về 0, bạn không điểm danh được nữa, và mỗi năm chỉ gửi được 50,000ϟ.</p>',
  },
  {
    _id: 'missed',
    title: 'Nếu quên điểm danh một ngày thì sao?',
    content:
      '<p>Bạn bị trừ 3 điểm. Khi đã đạt 300 điểm, những ngày bỏ lỡ không làm điểm của bạn tụt xuống dưới mốc trăm gần nhất.</p><p>Ngày mới bắt đầu lúc 0 giờ UTC, tức 7 giờ sáng ở Việt Nam.</p>',
  },
  {
    _id: 'invite',
    title: 'Làm sao để mời bạn bè?',
    content:
      '<p>Nhấn nút chia sẻ ở trang chủ hoặc phía trên danh sách bạn bè đã mời, rồi gửi tin nhắn cho bạn của bạn. Trong đó có đường liên kết riêng của bạn. Tài khoản được tạo trên trình duyệt đã mở liên kết ấy sẽ được tính là do bạn mời.</p>',
  },
  {
    _id: 'five-friends',
    title: 'Mời năm người bạn thì tôi được gì?',
    content:
      '<p>Khi năm người bạn mời đã xác minh danh tính, bạn nhận được phiếu đổi lấy một phần đất trên Orbisfeld. Danh sách bạn bè đã mời cho biết ai đã xác minh.</p>',
  },
  {
    _id: 'verification',
    title: 'Vì sao nên xác minh danh tính?',
    content:
      '<p>Sau khi xác minh, bạn dùng được những phần còn lại của ứng dụng: Trelping, sKova, đất, điểm danh và danh sách bạn bè đã mời. Việc này cũng bảo đảm mỗi người chỉ có một tài khoản, để trò chơi luôn công bằng.</p>',
  },
  {
    _id: 'verify-how',
    title: 'Xác minh danh tính như thế nào?',
    content:
      '<p>Hãy xác minh địa chỉ email trong trang hồ sơ, rồi nhấn <b>Làm KYC</b> ở trang chủ. Nếu ở đó có năm viên ngọc, hãy thu thập đủ rồi nhấn vào chúng.</p><p>Bạn cần chụp ba bức ảnh:</p><ul><li>ảnh bạn làm theo động tác mà ứng dụng đưa ra,</li><li>ảnh bạn cầm giấy tờ tùy thân trên tay,</li><li>ảnh giấy tờ tùy thân, mọi thông tin phải đọc được rõ.</li></ul><p>Việc kiểm tra có thể mất đến 14 ngày. Kết quả được gửi cho bạn qua email.</p>',
  },
  {
    _id: 'refused',
    title: 'Yêu cầu xác minh của tôi bị từ chối, phải làm gì?',
    content:
      '<p>Ứng dụng sẽ cho bạn biết lý do, chẳng hạn ảnh bị mờ hoặc tên không khớp với giấy tờ. Hãy sửa lại rồi đăng ký lần nữa. Đăng ký lại không mất phí.</p>',
  },
  {
    _id: 'private-key',
    title: 'Khóa cá nhân là gì?',
    content:
      '<p>Đó là một chuỗi ký tự dài gắn với tài khoản, chứng minh bạn là chủ sở hữu. Điện thoại của bạn tạo ra nó khi đăng ký. <b>Đừng cho ai xem</b>, kể cả người tự xưng là nhân viên của chúng tôi: ai có khóa cũng có thể dùng tài khoản của bạn.</p>',
  },
  {
    _id: 'key-file',
    title: 'Tệp khóa dùng để làm gì?',
    content:
      '<p>Tệp này chứa khóa cá nhân của bạn. Tệp đưa khóa sang điện thoại mới, vì vậy hãy giữ một bản sao ở nơi khác. Ứng dụng sẽ nhắc bạn ở trang chủ cho đến khi bạn đã sao lưu. Để đăng nhập trên điện thoại mới, bạn cần mật khẩu chứ không phải tệp này.</p>',
  },
  {
    _id: 'new-phone',
    title: 'Tôi đổi điện thoại mới thì làm thế nào?',
    content:
      '<p>Đăng nhập trên máy mới bằng ID và mật khẩu. Coin, đất và nhân vật của bạn vẫn còn nguyên. Để có khóa cá nhân trên máy mới, hãy mở trang hồ sơ, nhấn <b>Khóa cá nhân</b> và chọn tệp khóa.</p>',
  },
  {
    _id: 'password',
    title: 'Tôi quên mật khẩu thì phải làm sao?',
    content:
      '<p>Nhấn <b>Quên mật khẩu</b> ở trang đăng nhập, hoặc trong mục <b>Mật khẩu</b> của trang hồ sơ. Chúng tôi gửi mã đến địa chỉ email bạn đã xác minh, và bạn dùng mã đó để đặt mật khẩu mới. Mã có hiệu lực trong 10 phút.</p><p>Vì vậy hãy xác minh địa chỉ email trong trang hồ sơ từ trước. Không có địa chỉ, không ai cấp được mật khẩu mới cho bạn.</p><p>Nếu mất điện thoại, bạn cũng làm như vậy: mật khẩu mới sẽ đăng xuất máy đó, và không có mật khẩu thì không ai đăng nhập lại được.</p>',
  },
  {
    _id: 'signed-out',
    title: 'Vì sao tôi bị đăng xuất?',
    content:
      '<p>Mỗi lúc bạn chỉ có thể đăng nhập trên một điện thoại. Khi đăng nhập ở máy khác, máy này sẽ bị đăng xuất. Đặt lại mật khẩu cũng vậy.</p><p>Nếu đó không phải là bạn, hãy nhấn <b>Quên mật khẩu</b> ở trang đăng nhập và đặt mật khẩu mới ngay. Khi đó không ai khác dùng được tài khoản của bạn nữa.</p>',
  },
  {
    _id: 'clock',
    title: 'Vì sao ứng dụng yêu cầu tôi kiểm tra giờ?',
    content:
      '<p>Đồng hồ điện thoại không được lệch quá năm phút. Hãy để điện thoại tự động đặt ngày giờ, rồi mở lại ứng dụng.</p>',
  },
  {
    _id: 'game-money',
    title: 'Dol và Zibu là gì?',
    content:
      '<p><b>Dol</b> là thứ bạn kiếm được khi chơi. Bạn dùng nó để mua nhà và nâng cấp vật phẩm, và nó chỉ có giá trị trong trò chơi.</p><p><b>Zibu</b> dùng để mua lượt quay, năng lượng, sửa đồ và đổi ngoại hình. Bạn có thể đổi Zibu sang gKova và ngược lại.</p><p>Năng lượng tự hồi một ít mỗi giờ, và hồi nhiều hơn khi bạn có nhà tốt hơn. Bạn cũng có thể quay trúng năng lượng.</p>',
  },
  {
    _id: 'land',
    title: 'Khi mua đất, tôi sở hữu những gì?',
    content:
      '<p>Bạn sở hữu một phần của ô đất trên bản đồ Orbisfeld. Điều này không cho bạn quyền gì đối với địa điểm có thật. Bạn trả bằng lKova, và mỗi phần đã trả tiền kèm một phiếu đổi lấy một phần nữa.</p><p>Khi bạn đã xác minh danh tính, mỗi phần mang lại 0.3 cKova một ngày, trả mỗi tuần một lần, trừ phí 1ϟ. Giá đất tăng một chút mỗi ngày.</p>',
  },
  {
    _id: 'delete',
    title: 'Làm sao để xóa tài khoản?',
    content:
      '<p>Nút xóa nằm ở cuối trang hồ sơ. Sau đó mọi thứ trong tài khoản sẽ mất vĩnh viễn: coin, đất và nhân vật. Hãy gửi những gì bạn muốn giữ cho người khác trước.</p><p>Bạn còn câu hỏi khác? Hãy viết thư đến <a href="mailto:help@velmora.example">help@velmora.example</a>.</p>',
  },
];
