/*
 * Walks one family from its founding to the world, back to the start screen and in again through
 * its saved slot. The steps form a single chain: the second entry needs the record that the first
 * one leaves. Waits stand where a view or the world's data comes later than the click.
 */
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Tests.Journeys;

/// <summary>The way from the start screen into a world, with pointer and keys.</summary>
public class StartTests
{
    [AvaloniaFact]
    public async Task A_new_player_founds_a_family_leaves_and_comes_back()
    {
        var window = await Journey.Begin();
        Journey.ForgetFamilies();
        window.SavePicture("start-1-login");
        // With no family saved, this leads straight to the founder; once slot 0 is filled, the
        // same button shows the slots.
        window.Click("进入游戏");

        await window.Until(() => window.Find<CreateRoleNamePanel>() is not null);
        window.SavePicture("start-2-founder");
        window.Click(window.Find<CreateRoleNamePanel>()!.Get<TextBox>("surnameInput"));
        // Selects the whole name, so that the typed surname replaces it.
        window.KeyPressQwerty(PhysicalKey.A, RawInputModifiers.Control);
        window.KeyTextInput("林");
        window.Click("女");
        window.Click("就叫这个名字");
        window.SavePicture("start-3-difficulty");
        // Escape closes the panel but keeps the choices: it opens again at the difficulty, and the
        // surname still holds later.
        window.KeyPressQwerty(PhysicalKey.Escape, RawInputModifiers.None);
        Assert.Null(window.Find<CreateRolePanel>());
        window.Click("进入游戏");
        window.Click("就在这个世道");
        window.SavePicture("start-4-talents");
        window.Click("扬帆出海");

        await window.Until(() => DataCache.Instance.TryGetLeaderActor() is not null);
        window.SavePicture("start-5-world");
        Assert.StartsWith("林", DataCache.Instance.TryGetLeaderActor()!.name);
        Assert.True(GameApp.Instance.ExistedRecord(0));

        // Fills the static list with people of this world, so that the empty list at the end
        // proves that nothing was carried over.
        ActorListView.LeaveList(DataCache.Instance.GetActorList());
        window.Click(window.Find<GameUI>()!.Get<Button>("btnSet"));
        await window.Until(() => window.Find<SetView>() is not null);
        window.SavePicture("start-6-settings");
        window.Click("回到开始");
        await window.Until(() => window.Find<LoginScene>() is not null);
        Assert.Null(GameApp.Instance.CustomGSWorld);

        window.Click("进入游戏");
        window.SavePicture("start-7-slots");
        window.Click("继续");
        await window.Until(() => DataCache.Instance.TryGetLeaderActor() is not null);
        Assert.StartsWith("林", DataCache.Instance.TryGetLeaderActor()!.name);
        Assert.Empty(ActorListView.showActorList);
        GameApp.Instance.ClearCurrentCustomWorld();
        window.Close();
    }
}
