/*
 * Offers handlers that take only the index of the chosen option, for twelve groups numbered 0 to
 * 11. Each one fixes its group number and passes the index on to SelectLevelLimit,
 * SelectStatusLimit or SelectRootLimit. These build a request, and Send drops it when the plan has
 * no such group. The handlers only send: they don't change the values that the groups control
 * keeps for the screen. The condition on the office has no handlers here.
 */
namespace Cangming.Game.UI.Views;

/// <summary>The conditions of each group by name, for whatever binds a drop-down to a handler of its own.</summary>
partial class CangjingGeView
{
    /// <summary>
    /// The index is a place in the options of tier, with 0 for no limit. OnLevelClicked0(2) asks
    /// that group 0 be kept for 筑基.
    /// </summary>
    public static void OnLevelClicked0(int index) => SelectLevelLimit(0, index);
    public static void OnLevelClicked1(int index) => SelectLevelLimit(1, index);
    public static void OnLevelClicked2(int index) => SelectLevelLimit(2, index);
    public static void OnLevelClicked3(int index) => SelectLevelLimit(3, index);
    public static void OnLevelClicked4(int index) => SelectLevelLimit(4, index);
    public static void OnLevelClicked5(int index) => SelectLevelLimit(5, index);
    public static void OnLevelClicked6(int index) => SelectLevelLimit(6, index);
    public static void OnLevelClicked7(int index) => SelectLevelLimit(7, index);
    public static void OnLevelClicked8(int index) => SelectLevelLimit(8, index);
    public static void OnLevelClicked9(int index) => SelectLevelLimit(9, index);
    public static void OnLevelClicked10(int index) => SelectLevelLimit(10, index);
    public static void OnLevelClicked11(int index) => SelectLevelLimit(11, index);

    /// <summary>
    /// The index is a place in the options of lineage, and is cast to a byte on its way.
    /// OnStatusClicked3(1) keeps group 3 for 本家血脉.
    /// </summary>
    public static void OnStatusClicked0(int index) => SelectStatusLimit(0, index);
    public static void OnStatusClicked1(int index) => SelectStatusLimit(1, index);
    public static void OnStatusClicked2(int index) => SelectStatusLimit(2, index);
    public static void OnStatusClicked3(int index) => SelectStatusLimit(3, index);
    public static void OnStatusClicked4(int index) => SelectStatusLimit(4, index);
    public static void OnStatusClicked5(int index) => SelectStatusLimit(5, index);
    public static void OnStatusClicked6(int index) => SelectStatusLimit(6, index);
    public static void OnStatusClicked7(int index) => SelectStatusLimit(7, index);
    public static void OnStatusClicked8(int index) => SelectStatusLimit(8, index);
    public static void OnStatusClicked9(int index) => SelectStatusLimit(9, index);
    public static void OnStatusClicked10(int index) => SelectStatusLimit(10, index);
    public static void OnStatusClicked11(int index) => SelectStatusLimit(11, index);

    /// <summary>
    /// The index is a place in GroupCondition.Roots, where it equals the number of roots:
    /// OnRootClicked11(5) keeps group 11 for 五灵根, provided that the plan has at least twelve
    /// groups.
    /// </summary>
    public static void OnRootClicked0(int index) => SelectRootLimit(0, index);
    public static void OnRootClicked1(int index) => SelectRootLimit(1, index);
    public static void OnRootClicked2(int index) => SelectRootLimit(2, index);
    public static void OnRootClicked3(int index) => SelectRootLimit(3, index);
    public static void OnRootClicked4(int index) => SelectRootLimit(4, index);
    public static void OnRootClicked5(int index) => SelectRootLimit(5, index);
    public static void OnRootClicked6(int index) => SelectRootLimit(6, index);
    public static void OnRootClicked7(int index) => SelectRootLimit(7, index);
    public static void OnRootClicked8(int index) => SelectRootLimit(8, index);
    public static void OnRootClicked9(int index) => SelectRootLimit(9, index);
    public static void OnRootClicked10(int index) => SelectRootLimit(10, index);
    public static void OnRootClicked11(int index) => SelectRootLimit(11, index);
}
