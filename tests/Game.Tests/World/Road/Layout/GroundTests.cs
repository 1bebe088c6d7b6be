/*
 * Checks how walkable ground is baked from a border of points and how random places are picked on
 * it. Outline turns a map of signs into cells and lets the creator trace their corners; the bake
 * makes a surface from those corners, and the same corners then serve to judge the picked places.
 * Collinear points cover the case with no area.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class GroundTests : IDisposable
{
    private readonly TestHost host = new(TestHost.Content, typeof(ResLoad).Assembly);
    private readonly Material paint = (Material)Assets.BuiltIn.Load("builtin/Interface.mat")!;

    public void Dispose() => host.Dispose();

    [Fact]
    public void Places_on_the_ground_lie_in_its_area_and_under_open_sky()
    {
        LevelObjectsCreatorBase.InstantiateLevelObjectsCreator(Pond.Layout([]));
        Vector3[] outline = Outline("#../#../###");
        WalkSurface ground = LevelObjectsCreatorBase.BakeNavMeshFromPoints(outline, 9, paint);
        Mesh mesh = ground.Node.Get<MeshFilter>()!.Mesh!;
        Vector3[] facing = [.. mesh.Indices().Select(i => mesh.Positions[i]).Chunk(3)
            .Select(corner => GeometryUtils.TriangleNormal(corner[0], corner[1], corner[2]))];
        Assert.All(facing.Concat(mesh.Normals), normal => Assert.Equal(Vector3.UnitY, Vector3.Normalize(normal)));
        // An unnormalised triangle normal is twice as long as the triangle's area, so half the Y
        // values add up to the area: five marked cells of one unit each give 5.
        Assert.Equal(5, facing.Sum(normal => normal.Y / 2));
        for (int i = 0; i < 50; i++)
        {
            Vector3 place = LevelObjectsCreatorBase.GetRandomPositionFromNavmeshSurface(ground, 1 << 9);
            Assert.True(place.Y == 0 && LevelObjectsCreatorBase.PointInsideArea(place, outline));
        }
        new Node("Roof") { Position = new Vector3(0, 5, 0) }.Add<BoxCollider>().Size = new Vector3(20, 1, 20);
        // The roof covers all the ground, so no place is under open sky. The expected point is the
        // centre of the map's unmarked middle cell, so this result need not lie in the area.
        Assert.Equal(new Vector3(1, 0, 1), LevelObjectsCreatorBase.GetRandomPositionFromNavmeshSurface(ground, 1 << 9));
    }

    [Fact]
    public void Points_that_enclose_nothing_are_no_ground()
    {
        LevelObjectsCreatorBase.InstantiateLevelObjectsCreator(Pond.Layout([]));
        Vector3[] line = [Vector3.Zero, Vector3.UnitX, Vector3.UnitX * 2];
        Assert.Throws<ArgumentException>(() => LevelObjectsCreatorBase.BakeNavMeshFromPoints(line));
        Assert.Equal(Vector3.Zero, LevelObjectsCreatorBase.BakeNavMeshFromPoints(line, 0, paint).SourceBounds.Size);
    }

    private static Vector3[] Outline(string map)
    {
        List<Vector3> border = [];
        LevelObjectsCreatorBase.SaveAllCornerPointsToListCounterClockwise(
            LevelLayoutAssetBase.Vector3PointsFromCenterPoint, Pond.Cells(map), border, []);
        return [.. border];
    }
}
