namespace Cangming.Config;

public sealed partial class RoleState
{
    public const int kMaxRealm = 30;
    public const int kRealmCount = 31;
}
