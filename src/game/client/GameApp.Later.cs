namespace Cangming.Game.Client;

partial class GameApp
{
    public void PlayAdVideo(int ad_id, object? callback, int actorId) => throw new NotImplementedException($"{ad_id}{callback}{actorId}");
}
